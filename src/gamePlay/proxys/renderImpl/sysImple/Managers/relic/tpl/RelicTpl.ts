import { record, TplTable, VCus } from '#game';

/** A relic of the player's. */
export class RelicTpl extends record('mydb_shenqi_tbl', {
  id: '神器ID|d',
  icon: ['神器图标|s', VCus.addPngExt],
  eff: '特效ID|s',
  sceneEff: '战场待机资源|s', // Idle: in battles relics show by their skills.
  portRes: ['神器大图|s', VCus.largePicture],
  name: '神器名称|s',
  nameRes: '名称资源|s', // Idle: the name is written.
  preID: '前置神器ID|d', // Idle: each has conditions of its own.
  /** Goals that activate it. */
  tasks: ['激活任务|s', VCus.split2Int('|')],
  skill: '技能|d',
  /** What it does inside another one. */
  subskill: '副神器技能|d',
  /** Its growth lights red dots. */
  tip: '是否红点提示|d',
}) {
  static of(id: number): RelicTpl {
    return TplTable.getTbl(RelicTpl).getTplInfo(id)!;
  }
}
