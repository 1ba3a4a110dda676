import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** What heroes that the client makes up wear, by job and star. */
export class HExpdTavernTpl extends record('mydb_Arsenal_tbl', {
  id: '主键|d',
  job: '英雄职业|d',
  star: '英雄星级|d',
  equipInfo: ['对应装备|s', VCus.split2Int('|')],
  runeInfo: ['对应符文|s', VCus.split2Int('|')],
  fateInfo: ['对应运势|s', VCus.split2Int('|')],
  /** Whether there is one, and its level. */
  jewel: ['挂接异宝|s', VCus.split2Int('_')],
  /** The same. */
  fairy: ['挂接仙器|s', VCus.split2Int('_')],
  power: '战力|d',
}) {
  static find(job: number, star: number): HExpdTavernTpl | null {
    return TplTable.getTbl(HExpdTavernTpl).getFirstTplInfo({ job, star });
  }
}
