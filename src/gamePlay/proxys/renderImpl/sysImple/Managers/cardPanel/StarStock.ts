import { bagCount } from '#src/gamePlay/proxys/logicImpl/itemCounts';
import { QueryTools } from '#src/gamePlay/proxys/logicImpl/QueryTools';
import { ItemTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/ItemTpl';
import type { Card } from '../card/cardBase/Card';
import { CardTool } from '../card/cardBase/CardTool';
import { CardTpl } from '../card/tpl/CardTpl';
import { neighbours } from './neighbours';
import type { StarBook } from './StarBook';
import type { StarSlot } from './StarSlot';

const LACKS = 355;
const NOT_CHOSEN = 938;

/** What the player has for the star of the hero that is shown. */
export class StarStock {
  constructor(
    private readonly _shown: { readonly currID: number; readonly crysOk: boolean },
    private readonly _book: StarBook,
  ) {}

  /** The shared crystal allows it. */
  get crysOk(): boolean {
    return this._shown.crysOk;
  }

  /** Why the star can't rise now: a text, and what is short. */
  refusalOf(card: Card, slots: readonly StarSlot[]): [text: number, names?: string[]] | null {
    const [item] = this._book.entryOf(card.CardID)?.srcCost ?? [];
    if (item && bagCount(item.dwBaseId) < item.dwCount) return [LACKS, [item.baseInfo.name]];
    for (const slot of slots) {
      if (this.countOf(slot) < slot.count) return [LACKS, [slot.name]];
      if (slot.curCount < slot.count) return [NOT_CHOSEN];
    }
    return null;
  }

  covers({ camp, count, curCount, id, index, isCamp, isitem, star }: StarSlot): boolean {
    if (isitem) return bagCount(id) >= count;
    if (isCamp) return this._shown.crysOk && this.freeOf({ camp, star, index }) >= count;
    const cost = { cardArr: [[id, count]], useAltCard: true, excCardOnlyId: [this._shown.currID] };
    return curCount >= count || QueryTools.isCardEnough(cost).enough;
  }

  /** For a place of the cost list; without limit where only the server can say. */
  countOf(slot: StarSlot): number {
    if (slot.isitem) return Number.POSITIVE_INFINITY;
    if (slot.isCamp) return this.chosenOrFree(slot);
    const standIns = neighbours.cardupstarMan?.getItemNum(slot.camp, slot.star, 1) ?? 0;
    const copies = CardTool.getCardsById(slot.id, this._shown.currID);
    if (copies.length) return copies.filter((card) => card.disOper() === 0).length + standIns;
    // One that can be got somewhere isn't what is short: then it was not chosen.
    const item = ItemTpl.queryByID(Number(CardTpl.queryByID(slot.id)?.actID));
    return standIns + (item?.getWay.split('_').filter(Number).length ?? 0);
  }

  /** Heroes of a camp that no other place has taken. */
  chosenOrFree({ camp, index, star }: StarSlot): number {
    const { cardStarBag, cardupstarMan } = neighbours;
    const isHere = ({ OnlyID }: Card): boolean => cardStarBag?.exitOthers(index, false, OnlyID) ?? true;
    const heroes = CardTool.getCardsByCamp(camp, star, this._shown.currID, { needChao: true }).filter(isHere);
    return heroes.length + (cardupstarMan?.getItemNum(camp, star, 0) ?? 0);
  }

  /** Heroes of a camp that no place, or none but this one, has taken and that do nothing else, and items in their stead. */
  freeOf({ camp, index, star }: Pick<StarSlot, 'camp' | 'star'> & { readonly index?: number }): number {
    const { cardStarBag } = neighbours;
    const isTaken = ({ OnlyID }: Card): boolean =>
      index === undefined
        ? !!cardStarBag?.getSelectCardByCardOnlyId(OnlyID)
        : cardStarBag?.exitOthers(index, false, OnlyID) === false;
    const isFree = (card: Card): boolean =>
      card.OnlyID !== this._shown.currID &&
      card.hasOwnStar &&
      CardTool.isSameByCamp(card.Camp, camp, card.Star, star) &&
      !CardTool.isInTeam(card.OnlyID) &&
      !isTaken(card) &&
      card.disOper() === 0;
    const items = CardTool.getCampArr1(camp).map((each) => bagCount(this._book.itemOf(each, star)?.id ?? 0));
    return CardTool.getCards().filter(isFree).length + items.reduce((sum, count) => sum + count, 0);
  }
}
