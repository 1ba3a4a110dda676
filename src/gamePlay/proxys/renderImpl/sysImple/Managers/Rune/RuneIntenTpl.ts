import type { AttrPair } from '#game';
import { record, TplTable, VCus } from '#game';

/** A level of runes: what it adds to each attribute that a rune has. */
export class RuneIntenTpl extends record('mydb_fuwendengji_tbl', {
  lev: '强化等级|d',
  rawattr: ['增加属性|s', VCus.cusCompAttr('attr')],
  /** Of all levels so far. */
  reqExp: '需要经验|d',
}) {
  static queryByID(lev: number): RuneIntenTpl | null {
    return TplTable.getTbl(RuneIntenTpl).getTplInfo(lev);
  }
  static get all(): readonly RuneIntenTpl[] {
    return TplTable.getTbl(RuneIntenTpl).getFlattenList();
  }
  /** The level that so much experience reaches. */
  static levelAt(exp: number): number {
    return RuneIntenTpl.all.findLast(({ reqExp }) => reqExp <= exp)?.lev ?? 0;
  }

  /** Only what a rune has grows. */
  addedTo(attrs: readonly AttrPair[]): readonly AttrPair[] {
    return this.attr.filter(({ type }) => attrs.some((each) => each.type === type));
  }
}
