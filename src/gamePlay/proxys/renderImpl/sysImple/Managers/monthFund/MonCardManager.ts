import { ManagerBase, RDBinder, RDType, ReChargeTpl, UITools } from '#game';
import type { pbMonthCardInfo } from '#netData';
import { yuekaUI } from '#views';
import type { MonthCard } from './MonCardCell';
import { MonCardTpl } from './MonCardTpl';
import { MonthCardTpl } from './MonthCardTpl';

/** The server numbers cards for all that was paid from here on. */
const EARNED = 100;

/** Cards that pay every day: some are bought, some come with what was paid so far. */
export class MonCardManager extends ManagerBase<yuekaUI> {
  private _cards: readonly pbMonthCardInfo[] = [];

  constructor() {
    super(yuekaUI);
  }

  /** Who has bought it goes on. */
  override get needsMoney(): boolean {
    return !this._cards.some(({ left }) => left > 0);
  }

  protected override initManager(): void {
    this.follow({
      '13.21': ({ info }) => {
        this._cards = info;
        RDBinder.sendTip(
          this,
          RDType.MONTH_CARD,
          info.some(({ left, monthcardtype, todayget }) => left > 0 && !todayget && isShown(monthcardtype)),
        );
      },
    });
    this.followOpen({ '13.21': this._render, updateChargeData: this._render });
  }

  protected override afterOpen(): void {
    this._render();
    // Its dot may mean one further down.
    const { listCards } = this._ui;
    const next = listCards.array.findIndex(({ isTaken, left }) => left > 0 && !isTaken);
    UITools.reveal(listCards, next);
  }

  private _render(): void {
    const bought = MonthCardTpl.queryAll().map((tpl): MonthCard => {
      const goods = ReChargeTpl.queryByID(tpl.rechargeId);
      const icon = `${goods?.resID}.png`;
      return { ...this._stateOf(tpl.type), name: tpl.name, icon, atOnce: tpl.rwds, daily: tpl.ybShow, goods, money: 0 };
    });
    const earned = MonCardTpl.queryAll().map((tpl): MonthCard => {
      const { money, name, rwds: daily } = tpl;
      const icon = `${tpl.tabPic}.png`;
      return { ...this._stateOf(EARNED + tpl.type), name, icon, atOnce: [], daily, goods: null, money };
    });
    this._ui.listCards.array = [...bought, ...earned];
  }

  private _stateOf(type: number): Pick<MonthCard, 'type' | 'left' | 'isTaken'> {
    const card = this._cards.find(({ monthcardtype }) => monthcardtype === type);
    return { type, left: card?.left ?? 0, isTaken: !!card?.todayget };
  }
}

const isShown = (type: number): boolean => type > EARNED || MonthCardTpl.TYPES.includes(type);
