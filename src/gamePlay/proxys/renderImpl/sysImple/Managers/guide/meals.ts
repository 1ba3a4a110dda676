import type { Card } from '#game';
import { CardTool, SysRef, TplTable } from '#game';
import { GuideTpl } from './GuideTpl';

const MAIN_TEAM = 0;
const GEAR_SLOTS = [0, 1, 2, 3];
/** Levels that two taps bring. Passing over somebody takes time, too. */
const FAR = 10;
/** Levels that one tap brings. */
const AHEAD = 5;
/** Where a hero is fed, what does it, and what leads to the next one. */
export const HERO = 'yingxiongxinxi';
const FEED = 'btnLevUp';
export const NEXT = 'btnNext';

const isFighter = ({ OnlyID }: Card): boolean => CardTool.isInTeam(OnlyID, MAIN_TEAM);

/** Those of the main line-up. */
export const fighters = (): Card[] => CardTool.getCards().filter(isFighter);

export const canRise = (card: Card): boolean => SysRef.cardMain.checkUpLev(card) !== null;

export const canRank = (card: Card): boolean => SysRef.cardMain.checkUpRank(card);

export const isBadlyDressed = (card: Card): boolean =>
  GEAR_SLOTS.some((slot) => SysRef.cardEquipManager.hasBetter(card, slot));

/**
 * The step would feed a hero, but a fighter whom the same guide comes to later is far behind. Where it comes from others, the last
 * hero of the row is not fed in place of those whom it doesn't find there.
 */
export function isOthersTurn({ compName, guideID, prog, uiName }: GuideTpl): boolean {
  let { card } = SysRef.cardMain;
  if (uiName !== HERO || compName !== FEED || !card) return false;
  const { Level: level } = card;
  const turns = (TplTable.getTbl(GuideTpl).getTplInfo(guideID) ?? []).filter((step) => step.compName === NEXT);
  if (!SysRef.cardMain.heroAfter(card) && turns.some((step) => step.prog < prog))
    return fighters().some((each) => each.Level <= level - AHEAD && canRise(each));
  const enough = level - FAR;
  for (const step of turns) {
    if (step.prog <= prog) continue;
    card = card && SysRef.cardMain.heroAfter(card);
    if (card && isFighter(card) && card.Level <= enough && canRise(card)) return true;
  }
  return false;
}
