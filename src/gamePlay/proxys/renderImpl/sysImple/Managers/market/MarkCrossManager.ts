import { afterTables, ManagerBase, MyLogicData, SendMsgTools, SysRef, TimerCountMode, TimerServer } from '#game';
import type { pbAuctionSaleInfo } from '#netData';
import { paimaihang2UI } from '#views';
import { MarketBook } from './MarketBook';
import { ALL_TYPES, MarketStatus } from './marketRules';

/** The server's word for an auction that has ended. */
const OVER = 4;

/** What guilds haven't sold: for an hour everybody on the server bids for it. */
export class MarkCrossManager extends ManagerBase<paimaihang2UI> {
  private readonly _book = new MarketBook(MarketStatus.ALL);
  private readonly _clock = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]');

  constructor() {
    super(paimaihang2UI);
    this._clock.timerListener = (rest, text) => {
      if (this.isOpen) this._ui.labTime.text = rest ? text : '';
    };
  }

  protected override initManager(): void {
    this.follow({ '6.142': afterTables(this._told) });
    this.followOpen({ updateBagWealth: this._render });
  }

  get isHeld(): boolean {
    return this._book.info !== null;
  }

  override beforeOpen(): boolean {
    // Who was outbid may answer late.
    if (!this.isHeld) SendMsgTools.msgByOper('6.144', OVER);
    return this.isHeld;
  }

  protected override afterOpen(): void {
    this._render();
  }

  protected override afterClose(): void {
    this._clock.stopCount();
  }

  private _told(news: pbAuctionSaleInfo): void {
    const before = this.isHeld;
    this._book.take(news);
    if (before !== this.isHeld && SysRef.clanLeaderMan.isOpen) SysRef.clanLeaderMan.refreshTabs();
    this._render();
  }

  private _render(): void {
    const { info } = this._book;
    if (!this.isOpen || !info) return;
    this._ui.listMarket.array = this._book.listOf(ALL_TYPES);
    this._clock.startCount(Math.max(0, 1000 * (info.endTime - MyLogicData.data.srvSysSec)));
  }
}
