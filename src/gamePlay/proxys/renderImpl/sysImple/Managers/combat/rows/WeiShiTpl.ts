import { record } from '#src/game/resource/pattern/resource/templates/record';

/** A lead in guard score, and its level of fate. */
export class WeiShiTpl extends record('mydb_tianming_tbl', {
  id: 'id|d',
  weiShiCha: 'weiShiCha|d',
}) {}
