import type { PointerInput } from '#engine';
import type { ActFrameManager } from '#game';
import { ActivityImpl, ActivityType, IntroPanel, SendMsgTools, SysRef, TplTable, UITools } from '#game';
import type { pbSyncCostYBRewardInfo } from '#netData';
import { fushenUI } from '#views';
import { LuckGodTpl } from './LuckGodTpl';
import { LuckGoldPanel } from './LuckGoldPanel';
import { RESET_PRICE, Reward } from './luckGodRules';
import { MythLuckGodPanel } from './MythLuckGodPanel';

const TAB = 193;
const RULES = 67020000; // 1. 活动期间消耗鸣玉，花到了数，就能领取对应的奖励。 2. 充值达到要求后，神…
/** How the server answers who would begin anew before all is claimed. */
const UNCLAIMED = 9;

/** A reward on its way from the one before to the next. */
export interface LuckGodTier extends Pick<LuckGodTpl, 'cost' | 'id' | 'rwd'> {
  /** Of the neighbours; 0 for none. */
  readonly lastCost: number;
  readonly nextCost: number;
  /** What the player has spent. */
  readonly costyb: number;
  readonly got: boolean;
  readonly can: boolean;
}

/** The fortune god gives back to those who spend. */
export class LuckGod extends ActivityImpl<fushenUI> {
  private _state: pbSyncCostYBRewardInfo | null = null;

  constructor(master: ActFrameManager) {
    super(ActivityType.LUCKGOD, TAB, master, fushenUI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '28.64': this._told });
  }

  private _told(state: pbSyncCostYBRewardInfo): void {
    const isNext = state.resettimes !== this._state?.resettimes;
    this._state = state;
    this._showMyth(true);
    if (this.isOpen) {
      this.renderPanel();
      if (isNext) this._revealNext();
    }
    this.checkTip();
  }

  /** The player has bought enough jade for the second list. */
  get rmbEnough(): boolean {
    return this._state?.showhidereward ?? false;
  }

  get tiers(): readonly LuckGodTier[] {
    const rows = this._rowsOf(Reward.ORDINARY);
    const { costyb = 0, gotprizes = [] } = this._state ?? {};
    return rows.map(({ cost, id, rwd }, i) => ({
      cost,
      costyb,
      id,
      rwd,
      can: cost <= costyb,
      got: gotprizes.includes(id),
      lastCost: rows[i - 1]?.cost ?? 0,
      nextCost: rows[i + 1]?.cost ?? 0,
    }));
  }

  private _rowsOf(kind: number): readonly LuckGodTpl[] {
    const entry = this.Master.getSubID(this.MAIN_TYPE, this.SUB_TYPE);
    return TplTable.getTbl(LuckGodTpl)
      .getFlattenList()
      .filter(({ mainid, type }) => mainid === entry && type === kind);
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _ui } = this;
    if (target === _ui.btnReset) this._askReset();
    else if (target === _ui.btnGift) this._showMyth();
    else if (target === _ui.btnSell) SysRef.rechargeManager.openMe();
    else if (target === _ui.btnIntro) IntroPanel.getMe().showIntro(RULES);
  }

  private _askReset(): void {
    const { rechargeyb: charge = 0, resettimes: count = 0 } = this._state ?? {};
    if (this._mythWaits) SendMsgTools.msgByOper('28.65', UNCLAIMED);
    else LuckGoldPanel.getMe().showMe({ price: RESET_PRICE, charge, count });
  }

  private _showMyth(refresh = false): void {
    const { _state: state } = this;
    if (state) MythLuckGodPanel.getMe().showPanel(state, this._rowsOf(Reward.MYTH), state.gotprizes, refresh);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this.renderPanel();
    this._revealNext();
  }

  /** The next reward to take. */
  private _revealNext(): void {
    const next = this.tiers.findIndex(({ got }) => !got);
    UITools.reveal(this._ui.listItem, next);
  }

  protected override renderPanel(): void {
    const { tiers, _ui } = this;
    _ui.listItem.array = tiers;
    _ui.labYb.text = `${this._state?.costyb ?? 0}`;
    // Those who can't pay have no more rounds, and nothing of the second list.
    for (const button of [_ui.btnGift, _ui.btnReset, _ui.btnSell]) button.visible = !SysRef.rechargeManager.isShut;
    _ui.btnReset.disabled = !tiers.length || tiers.some(({ got }) => !got);
    _ui.imgTip.visible = this._mythWaits;
  }

  private get _mythWaits(): boolean {
    const { costyb = 0, gotprizes = [] } = this._state ?? {};
    return (
      this.rmbEnough && this._rowsOf(Reward.MYTH).some(({ cost, id }) => cost <= costyb && !gotprizes.includes(id))
    );
  }

  protected override checkTip(): void {
    const waits = this._mythWaits || this.tiers.some(({ can, got }) => can && !got);
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, waits);
  }
}
