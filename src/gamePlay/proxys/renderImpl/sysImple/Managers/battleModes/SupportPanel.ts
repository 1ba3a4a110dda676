/*
 * Runs the window in which players hire and lend heroes, with one tab for each. While it is open
 * it keeps asking the server for the state of its mode; the replies replace the stored lists, and
 * `render` rebuilds both tabs from them. `SupportMeBox` entries carry the count of heroes taken,
 * which is how one deal blocks the other buttons. A subclass only names its mode through `type`.
 */
import { fubenshilian3UI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { SteadyOrder } from '../../SteadyOrder';
import { UIStage } from '../../UIStage';
import { CardTool } from '../card/cardBase/CardTool';
import type { pbSupportSimple } from './SupportMeBox';

/** The modes whose players lend each other heroes. */
export const SupportFuncType = { ENDLESS_PRACTICE: 0, PEACH: 1 } as const;
const SupportType = { SUPPORT_ME: 0, MYSUPPORT: 1 } as const;

/** Heroes that players lend each other for a day: one comes, one goes. */
export abstract class SupportPanel extends ManagerBase<fubenshilian3UI> {
  /** The heroes hired and lent today. */
  meHire: readonly pbSupportSimple[] = [];
  meSupport: readonly pbSupportSimple[] = [];
  /**
   * Heroes offered for hire, in the steady order; those already hired stay among them, so their
   * buttons can say so.
   */
  private _offers: readonly pbSupportSimple[] = [];
  /** As the server tells them first. */
  private readonly _order = new SteadyOrder<pbSupportSimple>(
    ({ cardonlyid, onlyId }) => `${onlyId} ${cardonlyid}`,
    () => 0,
  );
  private _tab = 0;

  constructor() {
    super(fubenshilian3UI);
  }

  /** Of `SupportFuncType`. */
  abstract get type(): number;

  protected override initManager(): void {
    this.followOpen({
      '10.35': ({ dispatchs, fromType, hires }) => {
        // Replies name their mode, and those for another mode must not overwrite these lists.
        if (fromType !== this.type) return;
        // Sorted by `_order`, which knows a hero by owner and card together, since the reply comes
        // again and again while the window is open.
        this._offers = this._order.sort(hires);
        this.meHire = hires.filter(({ hired }) => hired);
        this.meSupport = dispatchs;
        this.render();
      },
      '13.14': ({ info }) => {
        if (info?.fromType !== this.type) return;
        // The lent hero replaces the list instead of joining it, so `taken` becomes 1 and the
        // lending buttons are disabled without waiting for the next full reply.
        this.meSupport = [info];
        this.render();
      },
    });
  }

  openByIndex(tab = 0): void {
    this._tab = tab;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabSupport.on('select', this, this.turn);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.tabSupport.selectedIndex = this._tab;
    // Called directly, so the right box shows and the lists are drawn even if setting the index
    // raises no `select`.
    this.turn(this._tab);
    // Comes before the first request, so that the order is begun anew before a reply is sorted.
    this._order.begin();
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    this.sendRpcNotice('10.35', { fromType: this.type });
  }

  /**
   * Has to render again, not just swap the boxes: the state line and `taken` depend on the tab.
   */
  protected turn(tab: number): void {
    this._tab = tab;
    this._ui.boxSupportMe.visible = tab === SupportType.SUPPORT_ME;
    this._ui.boxMySupport.visible = tab === SupportType.MYSUPPORT;
    this.render();
  }

  protected render(): void {
    const { labState, listMySupport, listSupportMe } = this._ui;
    const isHiring = this._tab === SupportType.SUPPORT_ME;
    // Both lists get the count of the tab in front. The hidden one may carry the wrong count,
    // which `turn` puts right before it is seen.
    const taken = isHiring ? this.meHire : this.meSupport;
    // Stays undefined until somebody has hired the lent hero; the line then says that it waits.
    const hirer = this.meSupport.find(({ hashire }) => hashire)?.szName;
    if (isHiring) labState.text = taken.length ? '今日援手已到' : '每日可请一位援手';
    else if (hirer) labState.text = `你派出的英雄正在帮${hirer}`;
    else labState.text = taken.length ? '今日已派出一位英雄，等人来请' : '每日可派一位英雄支援他人';
    listSupportMe.array = this._offers.map((hero) => ({ hero, type: this.type, isHire: true, taken: taken.length }));
    // Own cards are given the shape of an offer. `support` marks the one lent by its `OnlyID`, so
    // it reads as lent while the rest are merely disabled.
    listMySupport.array = CardTool.getSortCpCards(true).map((card) => ({
      hero: {
        cardid: card.CardID,
        cardLev: card.Level,
        cardonlyid: card.OnlyID,
        scoreVal: card.Cp,
        fromType: this.type,
        support: this.meSupport.some(({ cardonlyid }) => cardonlyid === card.OnlyID),
      },
      type: this.type,
      isHire: false,
      taken: taken.length,
    }));
  }
}
