import { record } from '#src/game/resource/pattern/resource/templates/record';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** Titles that a role can wear. */
export class TitleTpl extends record('mydb_title_tbl', {
  id: 'id|d',
  name: 'name|s',
  /** The server's only day on which it can be won; 0 is any. */
  openDay: 'openDay|d',
  gameActionID: 'gameActionID|d',
  attr: ['attr|s', VCus.splitAsTypeValue],
  /** How it is to be had. */
  appendDesc: 'appendDesc|s',
  /** An effect that shows in place of the picture; 0 is none. */
  eff: 'eff|d',
  titleRes: 'titleRes|s',
}) {}
