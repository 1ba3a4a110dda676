import { record } from '../../../../../../game/resource/pattern/resource/templates/record';

/** Titles that a role can wear. */
export class TitleTpl extends record('mydb_title_tbl', {
  id: 'id|d',
  name: 'name|s',
  /** An effect that shows in place of the picture; 0 is none. */
  eff: 'eff|d',
  titleRes: 'titleRes|s',
}) {}
