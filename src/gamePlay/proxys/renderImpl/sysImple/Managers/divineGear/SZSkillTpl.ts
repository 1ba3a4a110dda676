import { record } from '#game';

/** A skill that divine gear can have. */
export class SZSkillTpl extends record('mydb_superweaponskill_tbl', {
  id: 'id|d',
  skillId: 'skillId|d',
  skillLev: 'skillLev|d',
}) {}
