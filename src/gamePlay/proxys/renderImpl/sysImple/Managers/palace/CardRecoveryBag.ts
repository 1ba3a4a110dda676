/*
 * Offers the heroes that pass the caller's test and asks the server for a preview of the one
 * picked. The caller hears of the hero before the request goes out, so it is ready for the reply.
 * A busy hero is refused.
 */
import type { Card } from '#game';
import { CardTool } from '#game';
import { CardTranBag } from './CardTranBag';
import { heroesOf } from './palaceHeroes';

const CHOOSE = 731;

/** Chooses the hero whose stars are taken back. */
export class CardRecoveryBag extends CardTranBag {
  open(mode: number, fits: (card: Card) => boolean, chosen: (card: Card) => void): void {
    this.showPanel(
      () => heroesOf(CardTool.getCards().filter(fits), 0),
      CHOOSE,
      (card) => {
        if (card.disOper(true)) return false;
        chosen(card);
        this.sendRpcNotice('3.233', { cardonlyid: card.OnlyID, mode });
        return true;
      },
    );
  }
}
