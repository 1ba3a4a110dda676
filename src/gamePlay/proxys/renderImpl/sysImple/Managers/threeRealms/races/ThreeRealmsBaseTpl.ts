import { record } from '#src/game/resource/pattern/resource/templates/record';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';
import type { ItemRecord } from '#src/gamePlay/proxys/logicImpl/ItemRecord';
import { ItemTool } from '../../item/ItemTool';
import { medicineOf, signUpOf, startOf } from './raceRules';

/** A race of the war of the three realms. */
export class ThreeRealmsBaseTpl extends record('mydb_sanjiebase_tbl', {
  id: '比赛ID|d',
  name: '比赛名称|s',
  /** Seconds from the start: its length, and until teams may march. */
  time: '时长|d',
  readyTime: '准备时间|d',
  teamNum: '编队数量|d',
  initStamina: '初始体力|d',
  stamRecoverInterval: '体力恢复间隔|d',
  stamRecoverNum: '体力恢复数量|d',
  moveStamina: '移动消耗体力|d',
  reviveCount: '复活次数|d',
  freeReviveCount: '免费复活次数|d',
  reviveItem: '复活消耗道具|d',
  reviveItemNum: '复活基础消耗数量|d',
  reviveProgress: '复活消耗累进|d',
  reviveTeamLifePer: '复活编队生命百分比|d', // Idle: the server applies it.
  reviveTeamStamina: '复活编队体力|d',
  maxClanNum: '最大参赛公会数|d',
  minClanNum: '最少参赛公会数|d',
  initBuff: '入场buff|s',
  winSteakBuff: '连胜buff|s',
  guardTime: '保护时间|d',
  fightTimeCount: '据点生命结算间隔|d',
  killScore: '击杀积分|d',
  occupyScore: '占领积分|d',
  maintainScore: '维护积分|d',
  /** Map pixels a second. */
  speed: '移动速度|d',
  signUptime: '报名时间|s',
  weeks: '开赛周期|s',
  startTime: '开赛时间|s',
  signUpCond: '报名条件|s',
  mapSize: '地图大小|s', // Idle: the map knows its size.
  battleTime: '战斗时长|d',
  insId: '副本ID|d',
  marks: '标记信息|s',
  reviveHp: '道具恢复体力|s',
}) {
  /** 1 Monday to 7 Sunday; 0 without a sign-up. */
  get signUptimeDay(): number {
    return signUpOf(this.signUptime).day;
  }
  get signUptimeStartHour(): number {
    return signUpOf(this.signUptime).from;
  }
  get signUptimeOverHour(): number {
    return signUpOf(this.signUptime).until;
  }
  get startTimeDay(): number {
    return startOf(this.startTime).day;
  }
  get startTimeHour(): number {
    return startOf(this.startTime).hour;
  }
  get weeksArr(): readonly string[] {
    return this.weeks.split('|');
  }
  /** What guilds need: conditions with their values. */
  get signUpCondArr(): readonly (readonly [id: number, value: number])[] {
    return VCus.splitAsTypeValue(this, this.signUpCond).map(({ type, value }) => [type, value]);
  }
  get reviveHpItemId(): number {
    return medicineOf(this.reviveHp).item;
  }
  get reviveHpItemOneCost(): number {
    return medicineOf(this.reviveHp).cost;
  }
  get reviveHpItemNum(): number {
    return medicineOf(this.reviveHp).stamina;
  }
  get reviveHpItem(): ItemRecord {
    return ItemTool.splitAsItem(`${this.reviveHpItemId}_1`);
  }
}
