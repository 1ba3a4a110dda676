import { record, VCus } from '#game';

/** A battle of the divine pillar. Buffs and rewards of a floor stand in each of its rows. */
export class GodCastTpl extends record('mydb_shenzhuzhidi_tbl', {
  id: '唯一索引|d',
  floor: '层数|d',
  sort: '内部排序|d',
  insId: '副本id|d',
  /** Inscription pages that the player must have. */
  reqPage: '解锁本层所需已解锁铭文页数|d', // Idle: everybody has all pages.
  buff: ['我方buff|s', VCus.splitAsTypeValue],
  rivalBuff: ['敌方buff|s', VCus.splitAsTypeValue],
  rwd: ['本层奖励|s', VCus.splitAsItems],
  wipeRwd: ['扫荡奖励|s', VCus.splitAsItems],
  /** What the server offers some of. */
  RandomBuff: ['随机buff|s', VCus.splitAsObjects(['id', 'lv', 'oneself', 'weight'])],
}) {}
