import { record } from '#game';

/** A talisman that helps on the way. */
export class HExpdBuffTpl extends record('mydb_ExpeditionSkill_tbl', {
  id: '主键|d',
  grpID: '锦囊ID|d', // Idle: the icon follows from the skill.
  name: '锦囊名称|s',
  desc: '技能描述|s',
  quality: '锦囊等级|d',
  /** Whom it helps: all, a job or a camp. */
  targetType: '作用目标|d',
  /** "skill_level" */
  skillInfo: '附带技能|s',
}) {}
