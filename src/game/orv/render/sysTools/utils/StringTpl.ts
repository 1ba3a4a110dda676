import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { formatHTML } from './braceMarkup';

/** Descriptions and rules, by number. */
export class StringTpl extends record('mydb_String_tbl', { id: '序号|d', content: '内容|s' }) {
  /** As rich text; '' when there is none. */
  static getTipStr(id: number): string {
    return formatHTML(TplTable.getTbl(StringTpl).getTplInfo(id)?.content ?? '');
  }
}
