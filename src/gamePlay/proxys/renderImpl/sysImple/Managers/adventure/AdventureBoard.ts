import { ActivityType, GameAction, GamePlayTpl, ManagerBase, QueryTools, SendMsgTools, SysRef, TplTable } from '#game';
import type { pbFAEventDetail, pbFAOperateRet, pbFASyncInfo, stSyncRsGoods } from '#netData';
import { AdventureAsk } from './AdventureAsk';
import { AdventureEvents } from './AdventureEvents';
import { AdventureRoundTpl } from './AdventureRoundTpl';
import { canClaim, DICE, FREE_ROLLS, GOODS } from './adventureRules';

const CLAIMED = 360; // 领取成功
/** Leads whoever wants dice to what gives them at the festival that runs: its days, or its bells. */
const WAY = 67360001;
const DAYS = 4;
const BELLS = 6;

/** How things stand on the board, as the server tells it. Both festivals play on the same one. */
export class AdventureBoard extends ManagerBase {
  /** 0 to 25. */
  cell = 0;
  currentRound = 0;
  /** The rounds whose rewards were claimed. */
  currentReward: readonly number[] = [];
  shopCount = 0;
  /** What the pedlar has. */
  shopInfo: stSyncRsGoods | null = null;
  private _events: readonly pbFAEventDetail[] = [];
  private _rolls = 0;

  protected override initManager(): void {
    this.follow({ '28.85': this._operated, '28.86': this._synced, '4.38': this._offered });
    GameAction.bind(
      WAY,
      () => {
        const { festActManager, festBAct } = SysRef;
        return festBAct.actIsOpen && !festActManager.actIsOpen
          ? festBAct.jumpToBottomView(ActivityType.FEST_ACT2, BELLS)
          : festActManager.jumpToBottomView(ActivityType.FEST, DAYS);
      },
      () => SysRef.festBAct.whyClosed && SysRef.festActManager.whyClosed,
    );
  }

  get freeTimes(): number {
    return Math.max(0, GamePlayTpl.queryValueByID(FREE_ROLLS) - this._rolls);
  }
  get dice(): number {
    return QueryTools.getItemCountByID(DICE);
  }
  /** What the player's cell holds. */
  get event(): pbFAEventDetail | null {
    return this.eventAt(this.cell);
  }
  /** It was dealt with. */
  get process(): boolean {
    return this.event?.bprocess ?? false;
  }
  /** There is still something for the player: a pedlar waits as long as goods are left. */
  get waits(): boolean {
    if (!this.event || this.process) return false;
    return this.event.eventtype !== AdventureEvents.SHOP || !!this.shopInfo?.goods.some(({ bBuy }) => !bBuy);
  }
  get hasReward(): boolean {
    const rows = TplTable.getTbl(AdventureRoundTpl).getFlattenList();
    return rows.some((row) => canClaim(row, this.currentRound, this.currentReward));
  }

  eventAt(cell: number): pbFAEventDetail | null {
    return this._events.find(({ cellindex }) => cellindex === cell + 1) ?? null;
  }

  ask(opttype: number, param1 = 0): void {
    this.sendRpcNotice('28.84', { opttype, param1 });
  }

  private _synced(state: pbFASyncInfo): void {
    this.cell = Math.max(0, state.curcellindex - 1);
    this.currentRound = state.finishedrounds;
    this.currentReward = state.roundprizegot;
    this.shopCount = state.refreshshopcount;
    this._rolls = state.daydicecount;
    this._events = state.eventsinfo;
  }

  private _operated(answer: pbFAOperateRet): void {
    const { celleventDetail: event, errcode, newmapevents, opttype, param1 } = answer;
    if (opttype === AdventureAsk.EOT_REFRESHSHOP || opttype === AdventureAsk.EOT_DICETEN)
      this.shopCount = answer.refreshshopcount;
    if (errcode) {
      SendMsgTools.msgByOper('28.85', errcode);
      return;
    }
    if (answer.curcellindex > 0) this.cell = answer.curcellindex - 1;
    this.currentRound = answer.finishedrounds;
    this._rolls = answer.daydicecount;
    // What was picked up on the way, or a new round's.
    if (newmapevents.length) this._events = newmapevents;
    if (event) this._events = [...this._events.filter(({ cellindex }) => cellindex !== event.cellindex), event];
    if (opttype !== AdventureAsk.EOT_GETROUNDPRIZE) return;
    this.currentReward = [...this.currentReward, param1];
    SendMsgTools.messageLocalText(CLAIMED);
  }

  private _offered(goods: stSyncRsGoods): void {
    if (goods.nType === GOODS) this.shopInfo = goods;
  }
}
