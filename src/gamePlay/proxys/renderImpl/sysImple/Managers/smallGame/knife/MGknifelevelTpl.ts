import { record, TplTable, VCus } from '#game';

/** Won by kills; all others are rooms that a door leads out of. */
export const KILLS = 0;

/** A pass of the knife game: its ground, who comes, and how many must fall. */
export class MGknifelevelTpl extends record('mydb_MGknifelevel', {
  id: '关卡ID|d',
  mapId: '地图ID|d',
  type: '关卡类型|d',
  bgm: '背景音乐|s',
  point: ['出生点坐标|s', VCus.split2Int('_')],
  refrTact: ['刷新策略|s', VCus.split2Int('|')],
  maxFightNpc: '战斗NPC上限|d',
  bossId: 'BOSSid|d',
  name: '关卡名字|s',
  /** Else it is as it was when the player comes back. */
  isDestory: '离开后销毁|d',
  interaItemMax: '交互道具上限|d',
  /** As whom the player begins a run here. */
  playerId: '玩家id|d',
}) {
  static getPassById(id: number): MGknifelevelTpl | null {
    return TplTable.getTbl(MGknifelevelTpl).getTplInfo(id);
  }
}
