import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** A level of a fairy artifact. */
export class FairyIntenTpl extends record('mydb_xianqiqianghua_tbl', {
  index: '索引|d',
  id: '仙器ID|d',
  lev: '强化等级|d',
  type: '类型描述|s',
  /** The ascension skill that it strengthens. */
  con: '强化效果激活条件|d',
  cp: '评分|d',
  name: '仙器名称|s',
  desc: '强化效果文本|s',
  txt: '强化显示|s',
  /** What it adds for heroes that know that skill. */
  intenResult: ['强化效果|s', VCus.splitAsTypeValue],
  intenCost: ['强化消耗|s', VCus.splitAsItems],
  attr: ['强化属性|s', VCus.splitAsTypeValue],
  /** What comes back for this level, and what it costs to ask for it. */
  recastItems: ['重铸获得|s', VCus.splitAsItems],
  recastCost: ['重铸消耗|s', VCus.splitAsItems],
  /** 1: heroes that the client makes up can wear it. */
  expd: '远征佩戴|d',
}) {
  static of(id: number, level: number): FairyIntenTpl | null {
    // Rows count from the artifact's number on.
    return TplTable.getTbl(FairyIntenTpl).getTplInfo(id * LEVELS + level);
  }
  static queryByCon(con: number): readonly FairyIntenTpl[] {
    return TplTable.getTbl(FairyIntenTpl).getTplInfo(0, { con }).list;
  }
}

const LEVELS = 100;
