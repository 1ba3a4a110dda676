/*
 * Opens the three talent windows, each on the first card whose DaoyunSkill is set.
 */
import { CardTool } from '#game';
import { DaoYunBag } from './DaoYunBag';
import { DaoYunTip } from './DaoYunTip';
import { DaoYunUp } from './DaoYunUp';

/**
 * Needs at least one such card: the assertion hides an undefined.
 */
const hero = () => CardTool.getCards().find(({ DaoyunSkill }) => DaoyunSkill)!;

export default {
  DaoYunTip: () => DaoYunTip.getMe().open(hero()),
  DaoYunBag: () => DaoYunBag.getMe().showMe(hero()),
  DaoYunUp: () => DaoYunUp.getMe().showMe(hero()),
};
