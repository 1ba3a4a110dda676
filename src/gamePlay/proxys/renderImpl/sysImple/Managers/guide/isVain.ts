import type { Card } from '#game';
import { SysRef, TplTable } from '#game';
import { GuideTpl } from './GuideTpl';
import { canRank, canRise, HERO, isBadlyDressed, NEXT } from './meals';
import { canRiseByStar } from './risingStar';

const LINE_UP = 'yingxiongbuzhen';
const FILL = 'btnAuto';
const DRESS = 'btnEquip';
/** Whom the buttons of a hero's page do something for. */
const helps: Readonly<Record<string, ((card: Card) => boolean) | undefined>> = {
  [DRESS]: isBadlyDressed,
  btnLevUp: canRise,
  btnQua: canRank,
  btnUpStar: canRiseByStar,
};

/** The control takes taps, but there is nothing to do for it now: nothing better to wear, nobody stronger to send. */
export function isVain(row: GuideTpl): boolean {
  const { compName, uiName } = row;
  if (uiName === LINE_UP) return compName === FILL && SysRef.cardFormatManager.isStrongest;
  const { card } = SysRef.cardMain;
  if (uiName !== HERO || !card) return false;
  if (compName === DRESS) return !isBadlyDressed(card);
  return compName === NEXT && !leadsToWork(row, card);
}

/** Whether one of the heroes whom the guide goes on to has something to do there. */
function leadsToWork({ guideID, prog }: GuideTpl, from: Card): boolean {
  const steps = (TplTable.getTbl(GuideTpl).getTplInfo(guideID) ?? []).filter((step) => step.prog >= prog);
  let card: Card | null = from;
  for (const { compName } of steps) {
    if (compName === NEXT) card = card && SysRef.cardMain.heroAfter(card);
    else if (card && helps[compName]?.(card)) return true;
  }
  return !steps.some(({ compName }) => helps[compName]);
}
