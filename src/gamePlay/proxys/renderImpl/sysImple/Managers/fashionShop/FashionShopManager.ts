import {
  FashionTpl,
  GameAction,
  ItemTpl,
  ManagerBase,
  MyLogicData,
  neighboursOf,
  Period,
  ReChargeTpl,
  restOfPeriod,
  TplTable,
  UIStage,
} from '#game';
import type { pbFashionOffers } from '#netData';
import { shizhuangshopUI } from '#views';
import type { FashionOffer } from './FashionOffer';
import { FashionShopTpl } from './FashionShopTpl';

const neighbours = neighboursOf<{ readonly cardFeatureTip?: { hasForGood(skin: number): boolean } }>();
/** What skins say about where to get them. */
const WAY = 911;
const WEEK = 7 * 86_400;

/** Sells heroes' skins for money. Some are sold, or cheaper, on the first days of each week only. */
export class FashionShopManager extends ManagerBase<shizhuangshopUI> {
  private _buys: ReadonlyMap<number, number> = new Map();

  constructor() {
    super(shizhuangshopUI);
  }

  override get needsMoney(): boolean {
    return true;
  }

  protected override initManager(): void {
    GameAction.bind(WAY, () => this.openFirstPage());
    this.follow({ '50.41': this._told });
    this.followOpen({ '2.62': this.renderPanel });
  }

  /** Seconds for which it is still sold. */
  getRestT({ tpl }: FashionOffer): number {
    return restOf(tpl.duraT);
  }

  /** Seconds for which it is still cheaper. */
  getDiscRestT({ tpl }: FashionOffer): number {
    return restOf(tpl.discDuraT);
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabType.on('select', this, () => {
      this.renderPanel();
      this._ui.listItem.scrollTo(0);
    });
  }

  protected override afterOpen(): void {
    this.renderPanel();
    this.every(1000, this._tick);
  }

  private renderPanel(): void {
    if (!this.isOpen) return;
    const tab = this._ui.tabType.selectedIndex + 1;
    this._ui.listItem.array = TplTable.getTbl(FashionShopTpl)
      .getFlattenList()
      .filter((tpl) => tpl.belong.includes(tab) && isSold(tpl))
      .map((tpl) => this._offerOf(tpl))
      .filter((offer) => offer !== null);
  }

  private _offerOf(tpl: FashionShopTpl): FashionOffer | null {
    const fashionTpl = FashionTpl.queryByID(tpl.fashionID);
    const itemTpl = fashionTpl && ItemTpl.queryByID(fashionTpl.itemID);
    const rechargeTpl = ReChargeTpl.queryByID(tierOf(tpl));
    if (!fashionTpl || !itemTpl || !rechargeTpl) return null;
    const isOwned = neighbours.cardFeatureTip?.hasForGood(tpl.fashionID) ?? false;
    return { tpl, fashionTpl, itemTpl, rechargeTpl, isOwned, ins: { buys: this._buys.get(tpl.id) ?? 0 } };
  }

  private _told({ offers }: pbFashionOffers): void {
    this._buys = new Map(offers.map(({ buys, id }) => [id, buys]));
    this.renderPanel();
  }

  /** Prices change as soon as their time is over, and again on Mondays. */
  private _tick(): void {
    const isOver = ({ rechargeTpl, tpl }: FashionOffer): boolean => rechargeTpl.id !== tierOf(tpl) || !isSold(tpl);
    if (this._ui.listItem.array.some(isOver)) this.renderPanel();
    else for (const cell of this._ui.listItem.cells) cell.updateT();
  }
}

/** Some are sold for the first days of a week. */
const isSold = ({ duraT }: FashionShopTpl): boolean => !duraT || restOf(duraT) > 0;

/** What its price is now. */
const tierOf = ({ discDuraT, discGoodsID, origGoodsID }: FashionShopTpl): number =>
  restOf(discDuraT) > 0 ? discGoodsID : origGoodsID;

/** Of so many seconds from Monday on. */
const restOf = (seconds: number): number =>
  MyLogicData.data.srvSysSec && seconds > 0 ? seconds - (WEEK - restOfPeriod(Period.WEEK) / 1000) : 0;
