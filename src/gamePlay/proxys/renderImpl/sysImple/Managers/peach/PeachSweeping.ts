/*
 * Lets holders of the peach pass take peaches without a fight and sends others to the pass.
 * _synced keeps the counts up to date even while the panel is closed, and refreshAll draws from
 * them when it opens, when the garden changes and when message 13.39 arrives. A sweep is just a
 * request; its effect shows with the next MSG_PEACH.
 */
import type { PointerInput } from '#engine';
import { GamePlayTpl, ManagerBase, StrTools, SysRef, TplTable, UIStage } from '#game';
import { pantao2UI } from '#views';
import type { Garden } from './orchard';
import { peachesLeft, sweptPlace } from './orchard';
import { PeachCmd } from './PeachCmd';
import { PeachTpl } from './PeachTpl';

const TIMES_A_DAY = 824; // 蟠桃园每日扫荡次数
const LEFT = 249; // 今日剩余扫荡：&0&/&1&
const CLOSED = 250; // 未激活
const DONE = 251; // 已扫荡完
const SWEEP = 252; // 扫荡
const DAYS = 1894; // 剩余&0&天

/** Gathers peaches without a battle, some times a day, for those who have the peach pass. */
export class PeachSweeping extends ManagerBase<pantao2UI> {
  /**
   * Stands in for the next sweep's row when no garden is known or the tree has no row for it.
   */
  private _row: PeachTpl | null = null;
  private _garden: Garden | null = null;
  private _left = 0;
  private _total = 0;

  constructor() {
    super(pantao2UI);
  }

  protected override initManager(): void {
    this.follow({ [PeachCmd.MSG_PEACH]: this._synced, '28.29': this.closeMe });
    this.followOpen({ [PeachCmd.MSG_PEACH]: this.refreshAll, '13.39': this.refreshAll });
  }

  /** Peaches that were fought for can't be swept any more. */
  private _synced(garden: Garden): void {
    const peaches = peachesLeft(garden, GamePlayTpl.queryValueByID(TIMES_A_DAY));
    // The smaller limit wins: 4 sweeps remain, but with 4 peaches fought for and 1 swept no peach
    // is left, so this is 0.
    this._left = Math.min(garden.sweepcount, peaches);
    this._garden = garden;
  }

  /** What the next sweep brings. */
  private get _next(): PeachTpl | null {
    const { _garden: garden, _row: row } = this;
    if (!garden) return row;
    const { list: tree } = TplTable.getTbl(PeachTpl).getTplInfo(0, { treeIndex: garden.treeindex });
    // The place follows the sweeps used today, not peachindex: with 3 of 5 remaining it is 1 + 2 =
    // 3.
    return tree.find(({ order }) => order === sweptPlace(garden, this._total)) ?? row;
  }

  /** The first peach of the player's tree. */
  open(row: PeachTpl): void {
    this._row = row;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    // Must be set before refreshAll, which needs it for the label and for the place of the next
    // sweep.
    this._total = GamePlayTpl.queryValueByID(TIMES_A_DAY);
  }

  protected override afterOpen(): void {
    this.refreshAll();
  }

  protected override mouse_click({ target: { name } }: PointerInput): void {
    this.tapped(name, {
      // The same command as a fight; the sweep flag alone tells them apart, so no tree or peach is
      // named.
      btnFreeCombat: () => this.sendRpcNotice(PeachCmd.REQ_CHA, { sweep: true }),
      btnAct: () => {
        SysRef.peachReward.openMe();
        this.closeMe();
      },
    });
  }

  refreshAll(): void {
    const { _left: left, _ui } = this;
    _ui.listItems.array = this._next?.sRwd ?? [];
    const { lastDay, rewardAct } = SysRef.peachReward;
    _ui.labRestT.innerHTML = StrTools.formatHTML(StrTools.getLocalText(LEFT, [left, this._total]));
    // Without the pass the label says so, whatever is left; only then does the count decide.
    _ui.btnFreeCombat.label = StrTools.getLocalText(!rewardAct ? CLOSED : left > 0 ? SWEEP : DONE);
    _ui.btnFreeCombat.disabled = !rewardAct || left <= 0;
    _ui.imgAct.visible = rewardAct;
    _ui.labAct.text = StrTools.getLocalText(DAYS, [lastDay]);
    _ui.btnAct.visible = !rewardAct;
  }
}
