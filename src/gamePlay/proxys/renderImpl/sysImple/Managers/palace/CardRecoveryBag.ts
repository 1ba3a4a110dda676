import { CardTool, SysRef } from '#game';
import { CardRecoveryTpl } from './CardRecoveryTpl';
import { CardTranBag } from './CardTranBag';
import { heroesOf } from './palaceHeroes';

const CHOOSE = 731;

/** Chooses the hero whose stars are taken back. */
export class CardRecoveryBag extends CardTranBag {
  show(): void {
    const grown = CardTool.getCards().filter(({ Star }) => CardRecoveryTpl.queryByStar(Star));
    this.showPanel(heroesOf(grown, 0, []), CHOOSE, (card) => {
      if (card.disOper(true)) return false;
      SysRef.cardRecoveryMan.refreshShowRecoveryCard(card.CardID, card);
      this.sendRpcNotice('3.233', { cardonlyid: card.OnlyID });
      return true;
    });
  }
}
