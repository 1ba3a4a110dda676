/*
 * Shows the milestones of one reward type and claims their rewards. Two answers feed it: 28.2
 * tells who was first at each milestone, 28.7 which rewards the player has already had. `_render`
 * joins both with the table into `_prizeArr`, and claiming reads that array, so it works on what
 * was drawn last.
 */
import type { Reply } from '#game';
import { ManagerBase, UIStage } from '#game';
import { paihangjiangliUI } from '#views';
import type { Milestone } from './RankAchCell';
import { RankAchTpl } from './RankAchTpl';

/**
 * Values of `opttype` in 28.1; `RankDetailTip` sends the same request with 2.
 */
const SUMMARY = 1;
const CLAIM = 3;

/** What somebody was the first to reach: then all players get something for it. */
export class RankRewardManager extends ManagerBase<paihangjiangliUI> {
  static override readonly FUN_ID = 2;
  private _achType = 1;
  private _info: ReadonlyMap<number, Reply<'28.2'>['infos'][number]> = new Map();
  private _log: readonly number[] = [];
  private _prizeArr: readonly Milestone[] = [];

  constructor() {
    super(paihangjiangliUI);
  }

  protected override initManager(): void {
    this.follow({
      '28.2': ({ infos }) => {
        this._info = new Map(infos.map((entry) => [entry.chartachindex, entry]));
        this._render();
      },
      '28.7': ({ prizegetlog }) => {
        this._log = prizegetlog;
        this._render();
      },
    });
  }

  openWithType(achType: number): void {
    this._achType = achType;
    this.openMe();
  }

  /** Those that can be claimed. */
  getAllPrizeArr(): number[] {
    // Claimable means that somebody has reached the milestone and the player's log doesn't have it
    // yet.
    return this._prizeArr.filter(({ bit, srvData }) => srvData && !bit).map(({ tpl }) => tpl.id);
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnGet.on('click', this, this._claim);
  }

  protected override afterOpen(): void {
    this._render();
    this.keepAsking(this._ask);
  }

  /** All that can be claimed, at once. */
  private _claim(): void {
    this.sendRpcNotice('28.1', { opttype: CLAIM, arrayindex: this.getAllPrizeArr() });
    // Sent after the claim, so that the answer no longer counts what was just claimed; it renews
    // the red dots in `RankEntranManager`.
    this.sendRpcNotice('28.8', {});
  }

  private _ask(): void {
    this.sendRpcNotice('28.1', { opttype: SUMMARY });
  }

  private _render(): void {
    // Both answers are stored even while the panel is closed, and `afterOpen` draws them.
    if (!this.isOpen) return;
    // Claimed milestones go to the end, and within each half the ids ascend: 3 (claimed), 5 and 4
    // become 4, 5, 3.
    this._prizeArr = RankAchTpl.queryByType(this._achType)
      .map((tpl) => ({ tpl, srvData: this._info.get(tpl.id)?.playerinfo ?? null, bit: this._log.includes(tpl.id) }))
      .sort((a, b) => Number(a.bit) - Number(b.bit) || a.tpl.id - b.tpl.id);
    this._ui.listRank.array = this._prizeArr;
    const { length } = this.getAllPrizeArr();
    this._ui.btnGet.disabled = !length;
    this._ui.imgTipGet.visible = length > 0;
  }
}
