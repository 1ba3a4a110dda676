import { record, TplTable, VCus } from '#game';

/** A skin for relics. */
export class RelicFashionTpl extends record('mydb_shenqipifu_tbl', {
  id: '皮肤ID|d',
  name: '神器名称|s',
  nameRes: '神器名称资源|s', // Idle: the name is written.
  pic: ['神器大图|s', VCus.largePicture],
  eff: '特效ID|s',
  sceneEff: '战场待机资源|s', // Idle: in battles relics show by their skills.
  /** Where its item comes from. */
  getItemDesc: '任务说明|s',
  attrDesc: '皮肤属性说明|s',
  /** 0: tasks activate it instead of an item. */
  actByItem: '任务类型|d',
  reqItem: ['激活道具|s', VCus.split2Int('_')],
  reqTask: ['激活任务|s', VCus.split2Int('|')],
  /** Seconds that it stays; 0 is for ever. */
  avT: '激活时间|d',
  attr: ['附加属性|s', VCus.splitAsTypeValue],
  skillIDOff: '技能特效偏移|d',
  skillID: '附加技能|d',
  rdTip: '是否红点提示|d',
  actID: '行为id|d',
}) {
  static all(): readonly RelicFashionTpl[] {
    return TplTable.getTbl(RelicFashionTpl).getFlattenList();
  }
}
