/*
 * Turns the display data of another player's hero into a card that the usual cells and windows can
 * show.
 */
import type { AnyCard } from '#game';
import { Card, CardTool, CretType, MonsCard } from '#game';
import type { pbDisPlayFormationSingle } from '#netData';

/** A hero of somebody else as they have built it. Robots show monsters. */
export function othersHero(shown: pbDisPlayFormationSingle, owner = shown.onlyid): AnyCard {
  const { cardid, cardlev: lev, cardonlyid, cardqualev: insqua, iscrystalslothero, mingwenpage } = shown;
  // The copy names the owner, by default the id in the data itself, and gets mingwen only if a
  // page was sent.
  const disInfo = { ...shown, onlyid: owner, ...(mingwenpage && { mingwen: CardTool.wornPage(mingwenpage) }) };
  const info = { cardid, cardonlyid, lev, insqua, iscrystalslothero: iscrystalslothero !== 0, disInfo };
  // The card id alone decides the class.
  return CretType.isMonster(cardid) ? new MonsCard(info) : new Card(info);
}
