import { record } from '#src/game/resource/pattern/resource/templates/record';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** A star of a guild's guardian: the skill that it brings, and what leads to the next one. */
export class ClanGuardianUpdataSkillTpl extends record(
  'mydb_ClanMonsterShengxing_tbl',
  {
    id: 'ID|d',
    lev: '星级|d',
    nextLev: '下一星级|d',
    /** The level that it must have. */
    costStar: '升星需要等级|d',
    /** Heroes: "camp_star_count". The last star has none. */
    cost: '升星消耗英雄|s',
    consume: ['消耗道具|s', VCus.splitAsItems],
    /** Its id and level, joined by "_". */
    skill: '技能|s',
    skillPort: '技能底图资源|s',
  },
  { viceKey: 'lev' },
) {}
