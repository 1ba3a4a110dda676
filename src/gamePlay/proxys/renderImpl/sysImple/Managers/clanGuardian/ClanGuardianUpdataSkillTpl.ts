import { record } from '../../../../../../game/resource/pattern/resource/templates/record';

/** A star of a guild's guardian: so far the skill that it brings. */
export class ClanGuardianUpdataSkillTpl extends record(
  'mydb_ClanMonsterShengxing_tbl',
  {
    id: 'ID|d',
    lev: '星级|d',
    /** Its id and level, joined by "_". */
    skill: '技能|s',
    skillPort: '技能底图资源|s',
  },
  { viceKey: 'lev' },
) {}
