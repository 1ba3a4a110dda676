import { timer } from '#engine';
import type { Goal } from '#game';
import { ActivityType, canClaim, FloatingAct, ItemTool, RDType, StrTools, SysRef } from '#game';
import type { stNoticeOAInitInfo } from '#netData';
import { RecDeliPage } from './RecDeliPage';

const TAB = 1;
/** The dot beside the bell. */
const DOT = 447;
const CLAIM = 67626000; // 可领取
const ALL_CLAIMED = 67626001; // 都领完了

/** Gifts for draws: the next one shows beside the bell. */
export class RecDeliManager extends FloatingAct {
  readonly MainID = [ActivityType.RECDELI];
  readonly ButtonID = 0;
  readonly RdType = RDType.REC_DELI;
  readonly page = new RecDeliPage(ActivityType.RECDELI, TAB, this);
  private _waits = false;

  /** Red dots by their numbers. */
  get rdTip(): Readonly<Record<number, boolean>> {
    return { [DOT]: this._waits && this.isShow() };
  }

  isShow(): boolean {
    return this._entry !== null;
  }

  /** Asks how far the player has come. */
  sendRpc(): void {
    const { _entry } = this;
    if (_entry) this.sendRpcNotice('28.21', { mainid: _entry.type, subid: _entry.mainID });
  }

  /** After a login nothing else tells of gifts that have waited since, or that the event is over. */
  protected override updateActState(body: stNoticeOAInitInfo): void {
    super.updateActState(body);
    SysRef.summonManager.checkTip();
    timer.callLater(this, this.sendRpc);
  }

  /** Something waits to be claimed, or no longer. */
  protected override onSubActChange(): void {
    super.onSubActChange();
    this.sendRpc();
  }

  openBySrvDay(): void {
    this.open();
  }

  /** Shows the next gift beside the bell, or the last one once all are claimed. */
  tell(goals: readonly Goal[]): void {
    this._waits = goals.some(canClaim);
    const next = goals.find(canClaim) ?? goals.find(({ hasGet }) => !hasGet);
    const shown = next ?? goals.at(-1);
    SysRef.summonManager.checkTip();
    const words = this._waits ? CLAIM : next ? 0 : ALL_CLAIMED;
    SysRef.summonManager.refreshRecDeli({
      tpl: shown ? { rwd0: ItemTool.splitAsItems(shown.tpl.rwd0), param1: shown.need } : null,
      currRecNum: next ? Math.min(next.count, next.need) : 0,
      labRecDeliTip: words ? StrTools.getLocalText(words) : '',
    });
  }

  private get _entry() {
    return this.getFindOpenActivityInfo(ActivityType.RECDELI, TAB);
  }
}
