import { record } from '#game';

/** A fairy artifact of the player's choice, and a material, for another artifact. */
export class XQLotteryConvertTpl extends record('mydb_xianqiduihuan_tbl', {
  type: '类型|d',
  /** "item_count", as the next one. */
  convertItem: '目标兑换道具|s',
  fixedMaterial: '固定所需兑换材料|s',
  /** Artifacts that may be given, one of them. */
  optionalItem: '兑换可选道具前端|s',
  text: '提示文本|s',
}) {}
