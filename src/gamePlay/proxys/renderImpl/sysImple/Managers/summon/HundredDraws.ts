/*
 * Offers free draws by day and lets the player keep what one day brought, on channels where the
 * hundredDraws argument is set. The info message refills _types, and the _days getter turns that
 * and the role's day into the entries which the list, the draw button and the hunt use. draw and
 * keep only send requests; their replies come to _drawn and _kept, which stop after the message if
 * the code is not 0.
 */
import { ManagerBase, MyLogicData, SendMsgTools, SysRef } from '#game';
import type { stFreeCardsGotPrizeRet, stFreeCardsInfo, stFreeCardsQueryGenRet, stFreeCardsType } from '#netData';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { baimingUI } from '#views';
import { FreeCardSummonRetPanel } from './FreeCardSummonRetPanel';
import type { HundredDay } from './HundredBtn';
import { HUNDRED } from './hundredPools';
import { FreeSummonCmd } from './SummonCmd';

/** On which the choice ends. */
const LAST_DAY = 7;
const View = { DRAW: '1', KEEP: '2', CLOSED: '3' } as const;

/** A hundred free draws on a role's first days, of which one day is kept. Some channels give them in place of those by element. */
export class HundredDraws extends ManagerBase<baimingUI> {
  private readonly _types = new Map<number, stFreeCardsType>();
  private _got = false;
  /** The last day asked for. */
  private _asked = 0;

  constructor() {
    super(baimingUI);
  }

  protected override initManager(): void {
    this.follow({
      [FreeSummonCmd.MSG_INFO]: this._told,
      [FreeSummonCmd.RET_SUMMON]: this._drawn,
      [FreeSummonCmd.RET_GET]: this._kept,
      '28.29': () => this._check(),
    });
  }

  isSpecialChannels(): boolean {
    return !!GameArgs.args.hundredDraws;
  }

  draw(thetype: number): void {
    // _drawn reads no pool from the reply, so the reveal gets the one noted here.
    this._asked = thetype;
    this.sendRpcNotice(FreeSummonCmd.REQ_SUMMON, { thetype });
  }

  keep(thetype: number): void {
    this.sendRpcNotice(FreeSummonCmd.REQ_GET, { thetype });
  }

  protected override initPanel(): void {
    // _next is looked up again at each tap, so the button follows the latest info; with no day
    // left the tap does nothing.
    this._ui.btnDraw.on('click', this, () => this._next && this.draw(this._next.type));
  }

  protected override afterOpen(): void {
    this._render();
  }

  /** From 0 on. */
  private get _day(): number {
    return MyLogicData.data.CreateRole;
  }

  private _told({ got, infos }: stFreeCardsInfo): void {
    // Cleared first, so a pool that the new message leaves out is forgotten. Pools outside HUNDRED
    // are skipped, as the same message also serves the draws by element.
    this._types.clear();
    for (const info of infos) if (HUNDRED.includes(info.thetype)) this._types.set(info.thetype, info);
    this._got = got;
    this._check();
  }

  private _drawn({ items, thecode }: stFreeCardsQueryGenRet): void {
    if (!this.isSpecialChannels()) return;
    SendMsgTools.msgByOper(FreeSummonCmd.RET_SUMMON, thecode);
    if (thecode) return;
    const result = { item: items.map(({ itemid }) => itemid), operItems: items.map(({ itemcount }) => itemcount) };
    SysRef.cardAniPanel.showPanel(result, { hundredType: this._asked });
  }

  private _kept({ items, thecode }: stFreeCardsGotPrizeRet): void {
    if (!this.isSpecialChannels()) return;
    SendMsgTools.msgByOper(FreeSummonCmd.RET_GET, thecode);
    if (thecode) return;
    this.closeMe();
    FreeCardSummonRetPanel.getMe().showPanel(items, { hideItem: true });
  }

  /** Tells the hunt, beside which the way here stands. */
  private _check(): void {
    if (!this.isSpecialChannels()) return;
    // Once a day is kept, or when no pool is known, the hunt is told day 7 in place of the real
    // one.
    const isOver = this._got || !this._types.size;
    const days = this._days;
    SysRef.autoHuntingManager.setSevenDays(
      isOver ? LAST_DAY : this._day,
      days.some(({ got }) => got),
    );
    if (this.isOpen) this._render();
  }

  private _render(): void {
    this._ui.listDays.array = this._days;
    this._ui.btnDraw.disabled = !this._next;
    this._ui.btnDraw.label = this._next ? '鸣二十声' : '今天鸣过了';
  }

  /** The first day whose draws still wait. */
  private get _next(): HundredDay | undefined {
    // A day that already holds items has the KEEP view and is passed over, even if it could be
    // drawn again.
    return this._days.find(({ got, url }) => got && url === View.DRAW);
  }

  private get _days(): HundredDay[] {
    return HUNDRED.map((type, i) => {
      const { candraw = false, items = [] } = this._types.get(type) ?? {};
      // The role's day counts from 0 like i: on day 2 the entries 0 to 2 are reached, which are
      // shown as days 1 to 3.
      const isReached = i <= this._day;
      return {
        type,
        days: i + 1,
        num: i + 1,
        url: items.length ? View.KEEP : isReached ? View.DRAW : View.CLOSED,
        got: candraw && isReached,
        ...(items.length > 0 && { data: { cards: items.map(({ itemid }) => itemid) } }),
      };
    });
  }
}
