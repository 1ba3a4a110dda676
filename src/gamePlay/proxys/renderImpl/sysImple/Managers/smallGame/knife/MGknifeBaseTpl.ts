import { record, TplTable } from '#game';

/** A kind of knife. */
export class MGknifeBaseTpl extends record('mydb_MGknifeBase', {
  id: '刀ID|d',
  resId: '图片|s',
  /** The effect of a full ring. */
  fullEff: '满刀|s',
  /** 1 turns left, 2 right. */
  rotatePlace: '旋转方向|d',
  /** Both in ten-thousandths. */
  initDamageUp: '初始增伤|d',
  initDamageDown: '初始减伤|d',
  collisionSound: '碰撞音效|s',
  quality: '品质|d',
  hitEff: '受击特效|s',
  /** The item that it lies on the ground as. */
  itemId: '道具类型|d',
  fullEffScale: '满刀特效缩放|d',
}) {
  static getKnifeById(id: number): MGknifeBaseTpl | null {
    return TplTable.getTbl(MGknifeBaseTpl).getTplInfo(id);
  }
}
