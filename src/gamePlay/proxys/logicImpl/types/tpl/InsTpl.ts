import { splitAsInts } from '#src/game/orv/render/sysTools/utils/splitText';
import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

const AFTER = -1;

/** A battle: its map, and how it ends. */
export class InsTpl extends record('mydb_fightins_tbl', {
  id: '副本id|d',
  mapID: '地图id|d',
  maxRound: '最大回合|d',
  mapActType: '活动地图类型|d',
  mapRes: '地图资源|d',
  combatType: '结算类型|d',
  robotInfo: '助手怪|d',
  speakPos: '喊话位置|d',
  speakWords: '喊话内容id|d',
  showDes: '天命生效|d',
  balanceMode: '启用天平模式|d', // Idle: no battle evens its sides out.
  bgm: '地图音乐|s',
  name: ['副本名称|s', VCus.splitNameWith_],
  guide: '进入触发引导|s',
}) {
  static queryByID(id: number): InsTpl | null {
    return TplTable.getTbl(InsTpl).getTplInfo(id);
  }

  get totalName(): string {
    return this.name;
  }

  get typeName(): string {
    return this.name;
  }

  /** Guides by the round in which they begin. */
  get guideObj(): Readonly<Record<number, number>> {
    return Object.fromEntries(this._guides.filter(([, round]) => round !== AFTER).map(([id, round]) => [round, id]));
  }

  /** The guide after the battle; 0 is none. */
  get finalGuide(): number {
    return this._guides.find(([, round]) => round === AFTER)?.[0] ?? 0;
  }

  private get _guides(): readonly (readonly number[])[] {
    return splitAsInts(this.guide);
  }
}
