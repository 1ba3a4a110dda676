import type { Card } from '#game';
import { DaoYunTpl } from './DaoYunTpl';

/** The next level of a hero's talent; null at the top. */
export const nextOf = ({ DaoyunSkillId, DaoyunSkillLev }: Card): DaoYunTpl | null =>
  DaoyunSkillId ? DaoYunTpl.getTplBySkill(DaoyunSkillId, DaoyunSkillLev + 1) : null;
