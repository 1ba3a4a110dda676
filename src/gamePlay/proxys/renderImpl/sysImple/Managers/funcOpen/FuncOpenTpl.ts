import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';

/** When a function opens. A level, world level or day of 9999 never comes. */
export class FuncOpenTpl extends record('mydb_FunctionOpen_tbl', {
  funcID: '功能ID|d',
  funcName: '功能名称|s',
  neednotice: '是否预告|d',
  needPass: '需通过关卡|d',
  dwOpenLevel: '开启等级|d',
  daysOpen: '开服天数|d',
  /** From which it is announced. */
  castLev: '预告等级|d',
  reqVip: 'VIP开启等级|d',
  gainDesc: '产出途径说明|s',
  funcDesc: '功能简述|s',
  autoOpen: '自动开启功能面板|d', // Idle: no panel opens by itself.
  worldLev: '世界等级|d',
  rwd: '开启奖励|s', // Idle: what opens is the reward.
  openSoon: '敬请期待|d',
  maxStar: '历史最高英雄星级|d',
  idAfterOpen: '功能开启后引导编号|d',
  reqCp: '开启战斗力|d',
  createRole: '创角天数|d',
  upgradeStrategy: '是否为升级攻略功能|d',
  /** Among what brings levels. */
  icon: '图标|s',
}) {
  static queryByID(id: number): FuncOpenTpl | null {
    return TplTable.getTbl(FuncOpenTpl).getTplInfo(id);
  }

  static getAll(): readonly FuncOpenTpl[] {
    return TplTable.getTbl(FuncOpenTpl).getFlattenList();
  }
}
