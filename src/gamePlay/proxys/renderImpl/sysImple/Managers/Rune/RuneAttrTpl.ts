import type { AttrPair, ItemEntry } from '#game';
import { record, StrTools, TplTable, VCus } from '#game';

/** What refining can give: `per` tells how good it is, "(30%)" or "Max". */
export interface Refinement extends AttrPair {
  readonly per: string;
}

const WHOLE = 10_000;
const refinements = (_row: object, text: string): readonly Refinement[] =>
  StrTools.splitAsInts(text).map(([type, value, , share]) => ({
    type,
    value,
    per: share === WHOLE ? 'Max' : `(${share / 100}%)`,
  }));

/** A kind of rune. Its id is that of its item. */
export class RuneAttrTpl extends record('mydb_fuwenshuxing_tbl', {
  id: '符文ID|d',
  name: '符文名称|s',
  icon: '符文图标|s',
  score: '评分|d',
  /** Its tier. Rerolls are counted by it. */
  lev: '符文等阶|d',
  quality: '符文品质|d',
  // --- What steps cost
  srcCost: ['洗练消耗资源|s', VCus.splitAsItems],
  itemCost: ['洗练消耗道具|s', VCus.splitAsItems],
  upSrcCost: ['突破消耗资源|s', VCus.splitAsItems],
  upGradeItemCost: ['进阶消耗道具|s', VCus.splitAsItems],
  upGradeSrcCost: ['进阶消耗资源|s', VCus.splitAsItems],
  attrSrcCost: ['属性洗练消耗资源|s', VCus.splitAsItems],
  attrItemCost: ['属性洗练消耗道具|s', VCus.splitAsItems],
  failItems: ['合成失败材料_数量|s', VCus.splitAsItems], // Idle: the forge's own table says what a failure leaves.
  // --- What it can roll: one of each line
  /** Adds to rolled attributes, in ten-thousandths. */
  addAttr: ['增加固定属性|s', VCus.splitAsDic()],
  attr1: ['属性1|s', VCus.splitAsTypeValue],
  attr2: ['属性2|s', VCus.splitAsTypeValue],
  attr3: ['属性3|s', VCus.splitAsTypeValue],
  skill1: ['技能1|s', VCus.splitAsTypeValue],
  skill2: ['技能2|s', VCus.splitAsTypeValue],
  refineArr: ['仙术属性|s', refinements],
  magicArr: ['元素属性|s', refinements],
  /** Makes a reroll a super one. */
  superitem: ['超级重铸道具|s', VCus.splitAsObj],
  /** Rerolls until the next super one. */
  superCnt: '超级洗练次数|d',
  // --- How it grows
  dwBaseId: '道具ID|d',
  canInten: '是否可强化|d',
  breakId: '突破后ID|d',
  upGradeId: '进阶后ID|d',
  star: '神石星数|d',
  /** What another rune gains by it. */
  exp: '增加经验|d',
  upSkill1: '技能1是否增加|d',
  upSkill2: '技能2是否增加|d',
  broke: '是否已突破|d',
  /** It only feeds others. */
  isExp: '是否经验仙玉|d',
}) {
  static queryByID(id: number): RuneAttrTpl | null {
    return TplTable.getTbl(RuneAttrTpl).getTplInfo(id);
  }

  /** The lines that it has. */
  get attrLines(): readonly (readonly AttrPair[])[] {
    return [this.attr1, this.attr2, this.attr3].filter(isThere);
  }
  get skillLines(): readonly (readonly AttrPair[])[] {
    return [this.skill1, this.skill2].filter(isThere);
  }
  /** What refining has given it; undefined for what this table doesn't know. */
  refinementOf({ type, value }: AttrPair): Refinement | undefined {
    return [...this.refineArr, ...this.magicArr].find((each) => each.type === type && each.value === value);
  }
  /** What one reroll of attributes and skills costs. */
  get rollCost(): readonly ItemEntry[] {
    return [...this.itemCost, ...this.srcCost];
  }
}

const isThere = (line: readonly AttrPair[]): boolean => line.some(({ type }) => type > 0);
