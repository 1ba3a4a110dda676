/*
 * Draws one hero on the shop's shelf, with a label that is either the price or the reason why
 * there is none. Stock and fate come with the entry, while coins and wishes are asked of the shop
 * at drawing time, so the shelf must be drawn again when they change.
 */
import type { AnyCard, Card } from '#game';
import { CardTool, SysRef } from '#game';
import type { OverLordPagodaBag } from './OverLordPagodaBag';
import { OverLordPagodaBagBox } from './OverLordPagodaBagBox';

export interface OfferEntry {
  readonly card: Card;
  readonly pos: number;
  /** How often it can still be bought. */
  readonly cnt: number;
  /** What it would do for the heroes that the player has. */
  readonly fate: ReturnType<OverLordPagodaBag['getFateOf']>;
}

const PLAIN = '#4B2E1D';
const LACK = '#C42424';

/** A hero for sale: the price is the button. */
export class OverLordOfferBox extends OverLordPagodaBagBox<OfferEntry> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnBuy.on('click', this, () => SysRef.overlordHeroShop.buy(this.dataSource, this.nodes.ctn));
    this.nodes.ctn.on('click', this, () => SysRef.overlordPagodaBag.showHero(this.dataSource.card));
  }

  protected override showCard(card: AnyCard | null): void {
    super.showCard(card);
    const offer = this.dataSource;
    if (!offer) return;
    const price = offer.card.Tpl.overlordVal;
    const isLeft = offer.cnt > 0;
    const isPaid = SysRef.overlordHeroShop.haveResVal() >= price;
    // Lack of coins doesn't close an offer: at a price of 5 with 3 coins, the price stays in the
    // LACK colour and only the button goes.
    const isOpen = isLeft && offer.fate !== 'useless';
    const label = this.nodes.labCost;
    this.nodes.labStar.text = CardTool.starWords(offer.card.Star);
    // Sold out comes before useless: with none left it reads 已招揽, whatever the fate.
    label.text = isOpen ? `${price}` : isLeft ? '已到顶' : '已招揽';
    label.color = isOpen && !isPaid ? LACK : PLAIN;
    this.showMark('btnBuy', isOpen && isPaid);
    this.showMark('coin', isOpen);
    this.showMark('imgRise', isOpen && offer.fate === 'rises');
    this.showMark('boxWished', isOpen && SysRef.overlordHeroShop.isInWishArr(offer.card.Sign));
    this.alpha = isOpen ? 1 : 0.55;
  }
}
