import { record } from '#game';

/** What an entry of divine gear gives, by the gear's stars and level. */
export class SZIntenAttrBaseTpl extends record('mydb_shenzhuangcitiao_tbl', {
  id: 'id|d',
  star: 'star|d',
  lev: 'lev|d',
  entryId: 'entryId|d',
  attr: 'attr|s',
}) {}
