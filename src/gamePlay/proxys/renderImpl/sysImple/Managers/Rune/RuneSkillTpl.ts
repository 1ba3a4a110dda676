import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';

/** Not of runes. */
const OTHER = 2;

/** Skills that runes bring. */
export class RuneSkillTpl extends record('mydb_fuwenjineng_tbl', {
  index: '索引|d',
  id: '技能ID|d',
  quality: '技能品质|d',
  /** Its corner mark. */
  type: '角标类型|d',
  lev: '技能等级|d',
  /** 1: players can choose it. */
  select: '自选技能|d',
  skillType: '类型|d',
}) {
  static isRune(id: number, lev: number): boolean {
    const row = TplTable.getTbl(RuneSkillTpl).getFirstTplInfo({ id, lev });
    return row !== null && row.skillType !== OTHER;
  }
}
