import {
  afterTables,
  ManagerBase,
  MyLogicData,
  RDBinder,
  RDType,
  SaveDataEnum,
  SendMsgTools,
  SysRef,
  TimerCountMode,
  TimerServer,
} from '#game';
import type { pbAuctionSaleInfo } from '#netData';
import { paimaihang2UI } from '#views';
import { MarketBook } from './MarketBook';
import { MarketCall } from './MarketCall';
import { MarketManager } from './MarketManager';
import { ALL_TYPES, MarketStatus } from './marketRules';

/** The server's word for an auction that has ended. */
const OVER = 4;
const OPENS = 69110000;

/** What guilds haven't sold: for an hour everybody on the server bids for it. */
export class MarkCrossManager extends ManagerBase<paimaihang2UI> {
  private readonly _book = new MarketBook(MarketStatus.ALL);
  private readonly _call = new MarketCall(this, SaveDataEnum.MARKET_CROSS, OPENS);
  private readonly _clock = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]');

  constructor() {
    super(paimaihang2UI);
    this._clock.timerListener = (rest, text) => {
      if (this.isOpen) this._ui.labTime.text = rest ? text : '';
    };
  }

  protected override initManager(): void {
    RDBinder.leadTo(RDType.MARKET_CROSS, RDType.CLAN_AUCTION);
    const check = afterTables(() => this._checkTip());
    this.follow({
      '28.29': afterTables(() => this._call.newDay()),
      '6.142': afterTables(this._told),
      funcConditionInited: check,
    });
    SysRef.funcopenManager.registerFunOpenListener(MarketManager.FUN_ID, check);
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
    this._call.answer();
    this._render();
  }

  protected override afterClose(): void {
    this._clock.stopCount();
  }

  private _told(news: pbAuctionSaleInfo): void {
    const before = this.isHeld;
    this._book.take(news);
    if (before !== this.isHeld && SysRef.clanLeaderMan.isOpen) SysRef.clanLeaderMan.refreshTabs();
    this._checkTip();
    this._render();
  }

  /** Members of guilds were asked to come an hour before. */
  private _checkTip(): void {
    const isHeld = this.isHeld && SysRef.funcopenManager.sysAvailable(MarketManager.FUN_ID);
    RDBinder.invite(this, RDType.MARKET_CROSS, isHeld);
    if (!isHeld) this._call.withdraw();
    else if (Number(MyLogicData.guildID) === 0) this._call.announce(true, () => this.openMe());
  }

  private _render(): void {
    const { info } = this._book;
    if (!this.isOpen || !info) return;
    this._ui.listMarket.array = this._book.listOf(ALL_TYPES);
    this._clock.startCount(Math.max(0, 1000 * (info.endTime - MyLogicData.data.srvSysSec)));
  }
}
