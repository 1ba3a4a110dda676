import { record, TplTable } from '#game';

/** The boss of the world. */
export class WorldBossTpl extends record('mydb_shijieshouling_tbl', {
  /** The type of its event. */
  id: '活动类型|d',
  insID: '副本ID|d',
  freeNum: '免费次数|d',
  buyNum: '购买上限|d',
  baseCost: '购买消耗基础值|d',
  bonusCost: '购买消耗增加值|d',
  /** "item_count_sign|…" */
  rwd: '奖励展示|s',
}) {
  static of(type: number): WorldBossTpl | null {
    return TplTable.getTbl(WorldBossTpl).getTplInfo(type);
  }
}
