/*
 * Shows the boss's page and sends its two requests, a fight and the purchase of one more try. The
 * latest 28.251 message is kept whole as the state, and score, tries and price are derived from it
 * on demand, so nothing is counted up here. Both requests go out as 28.250; the answer to them
 * only reports its code, and the numbers move when the next 28.251 comes in.
 */
import type { PointerInput } from '#engine';
import type { ActFrameManager } from '#game';
import { ActivityImpl, foesOf, ModelBox, NyCSBossBuyTip, SendMsgTools, StrTools, SysRef, signedItems } from '#game';
import type { pbWorldBossSync } from '#netData';
import { shijieshoulingUI } from '#views';
import { BossAsk } from './BossAsk';
import { triesOfBoss } from './triesOfBoss';
import { WorldBossTpl } from './WorldBossTpl';

/**
 * Codes of 28.250, so that a refusal found here reads like one the server answers.
 */
const Refusal = { NO_BUYS: 2, NONE_LEFT: 3 } as const;
const WHAT_FOR = 15; // 可购买1次挑战机会

/** The boss of the world: the more it is hurt, the more points there are. */
export class WorldBossAct extends ActivityImpl<shijieshoulingUI> {
  /**
   * Empty until the first 28.251, which is why its readers fall back to 0: until then all the free
   * tries count as left.
   */
  private _state: Partial<pbWorldBossSync> = {};

  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, shijieshoulingUI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '28.251': this._told, '28.250': ({ errcode }) => SendMsgTools.msgByOper('28.250', errcode) });
  }

  override beforeOpen(): boolean {
    return !SysRef.worldBossField.openByCombating();
  }

  /** Since the event began. */
  get score(): number {
    return this._state.score ?? 0;
  }

  private _told(state: pbWorldBossSync): void {
    this._state = state;
    if (this.isOpen) this.renderPanel();
    this.checkTip();
  }

  private get _row(): WorldBossTpl {
    return WorldBossTpl.of(this.MAIN_TYPE)!;
  }
  private get _tries() {
    const { buytimes = 0, nowtimes = 0 } = this._state;
    return triesOfBoss(this._row, nowtimes, buytimes);
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _ui } = this;
    if (target === _ui.btnFmt) SysRef.cardFormatManager.openID(0);
    else if (target === _ui.btnBuy) this._buy();
    else if (target === _ui.btnBattle) SysRef.worldBossField.challenge(() => this._fight());
  }

  protected override renderPanel(): void {
    const { _row: row, _tries: tries, _ui } = this;
    const { first } = foesOf(row.insID);
    _ui.boxModel.getComponent(ModelBox).show(first?.sceneModel ?? '');
    _ui.labBoss.text = first?.name ?? '';
    _ui.labBest.text = StrTools.getCurrencyStr(Number(this._state.damage ?? 0));
    _ui.labScore.text = `${this.score}`;
    _ui.labLeft.text = `${tries.left}`;
    _ui.labBuys.text = `${tries.buys}`;
    _ui.listItem.array = signedItems(row.rwd);
  }

  protected override checkTip(): void {
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, false, this._tries.left > 0);
  }

  private _fight(): void {
    const { buys, left } = this._tries;
    // With 3 free tries, 1 bought and 4 used, left is 3 + 1 - 4 = 0; if the limit is 5, buys is 4,
    // so the tap leads to the purchase instead of a request that would be refused.
    if (left > 0) this.sendRpcNotice('28.250', { optype: BossAsk.FIGHT });
    else if (buys > 0) this._buy();
    else SendMsgTools.msgByOper('28.250', Refusal.NONE_LEFT);
  }

  private _buy(): void {
    const { buys, price } = this._tries;
    // Only the kind of request is sent; the price is for the dialog, and the server works it out
    // for itself.
    const buy = () => this.sendRpcNotice('28.250', { optype: BossAsk.BUY });
    if (buys > 0) NyCSBossBuyTip.getMe().sell(price, StrTools.getLocalText(WHAT_FOR), buy);
    else SendMsgTools.msgByOper('28.250', Refusal.NO_BUYS);
  }
}
