import {
  afterTables,
  CoinType,
  ItemContentTpl,
  ManagerBase,
  QueryTools,
  RDBinder,
  RDType,
  SendMsgTools,
  StrTools,
  TplTable,
  UIStage,
  WealthType,
} from '#game';
import type { pbGoldOffers } from '#netData';
import { dianjinUI } from '#views';
import { GoldTpl } from './GoldTpl';

const GOT = 1426; // 获得&0&
/** So many rows of what the player has already leave room for the offers. */
const MOST_HELD = 2;

/** Sells gold, a few times a day. */
export class GoldManager extends ManagerBase<dianjinUI> {
  /** The row bought last, from 0 on. */
  index = 0;
  private _offers: pbGoldOffers['offers'] = [];

  constructor() {
    super(dianjinUI);
  }

  protected override initManager(): void {
    const checkTip = afterTables((): void => this._checkTip());
    this.follow({
      '50.2': ({ offers }) => {
        this._offers = offers;
        checkTip();
      },
    });
    // Who buys several in a row isn't held up by a window for each.
    SendMsgTools.addOperMsgHandler('28.41', (_, code, { items: [gain] }) => {
      if (code || !gain) return;
      const { name } = QueryTools.readItemTemplate({ dwBaseId: gain.itemid, dwCount: 1 }).baseInfo;
      SendMsgTools.messageLocalText(GOT, [`${name}×${StrTools.getCurrencyStr(Number(gain.itemcount))}`]);
    });
    this.followOpen({ '50.2': this._render, updateBagWealth: this._render, itemCmdUpdateBagItem: this._render });
  }

  /** The window that lacks gold stays below. */
  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this._render();
  }

  private get _rows(): { readonly tpl: GoldTpl; readonly time: number; readonly gold: number }[] {
    return TplTable.getTbl(GoldTpl)
      .getFlattenList()
      .map((tpl) => {
        const { gold = 0, left = 0 } = this._offers.find(({ type }) => type === tpl.type) ?? {};
        return { tpl, time: left, gold: Number(gold) };
      });
  }

  private _checkTip(): void {
    const isFree = this._rows.some(({ time, tpl }) => time > 0 && !tpl.costOf(time));
    RDBinder.sendTip(this, RDType.FREE_GOLD, isFree);
  }

  private _render(): void {
    const { listHeld } = this._ui;
    // What the player has already comes first.
    const held = ItemContentTpl.holdersOf(CoinType.getCoinItem(WealthType.GOLD));
    listHeld.visible = held.length > 0;
    listHeld.height = Math.min(held.length, MOST_HELD) * (listHeld.cellHeight + listHeld.spaceY) - listHeld.spaceY;
    listHeld.array = held;
    this._ui.listGold.array = this._rows;
  }
}
