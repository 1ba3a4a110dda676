/*
 * Shows the rewards of the trial on three tabs: first rewards per wave, places in the ranking, and
 * waves reached in a day. EndlessManager passes the claimed waves, the best wave and the rows when
 * it opens the panel, and again on each sync while it is open. Only the first tab depends on them,
 * so a refresh redraws that list alone, while the others are built when their tab is chosen.
 */
import type { RankReward } from '#game';
import { ItemTool, itemTiers, ManagerBase, namedTier, StrTools, UIStage } from '#game';
import { fubenshilian6UI } from '#views';
import { RankPanelType } from './EndlessCmd';
import { EndlessRwdTpl } from './EndlessRwdTpl';
import type { SuperRwd } from './EndlessSuperRwdItem';
import { EndlessTpl } from './EndlessTpl';

const NONE = -1;
const WAVE = 1002; // 第&0&波

/** What the endless trial gives: once for a wave, each week for a place, each day for how far one came. */
export class RwdPanel extends ManagerBase<fubenshilian6UI> {
  private _claimed: readonly number[] = [];
  private _best = 0;
  private _rows: readonly EndlessTpl[] = [];
  private _firstDaily = 1;

  constructor() {
    super(fubenshilian6UI);
  }

  showMe(claimed: readonly number[], best: number, rows: readonly EndlessTpl[], firstDaily: number): void {
    this._firstDaily = firstDaily;
    this._keep(claimed, best, rows);
    this.openMe();
  }

  refresh(claimed: readonly number[], best: number, rows: readonly EndlessTpl[]): void {
    this._keep(claimed, best, rows);
    // The values are kept in any case, but the list can only be drawn once the view is loaded.
    if (this.uiLoader?.view) this._renderSuper();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabRank.on('select', this, this._turn);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.tabRank.selectedIndex = RankPanelType.SUPER;
    // Called directly as well, so that the first page is drawn whether or not setting the index
    // fires a select event.
    this._turn(RankPanelType.SUPER);
  }

  protected override afterClose(): void {
    super.afterClose();
    // Clearing the choice leaves no tab selected for the next opening; _turn ignores this value,
    // so nothing is drawn while closing.
    this._ui.tabRank.selectedIndex = NONE;
  }

  private _keep(claimed: readonly number[], best: number, rows: readonly EndlessTpl[]): void {
    this._claimed = claimed;
    this._best = best;
    this._rows = rows;
  }

  private _turn(tab: number): void {
    if (tab === NONE) return;
    const { _ui } = this;
    _ui.listSuper.visible = tab === RankPanelType.SUPER;
    _ui.boxRwd.visible = tab !== RankPanelType.SUPER;
    _ui.labTip.visible = tab === RankPanelType.RANK;
    if (tab === RankPanelType.SUPER) this._renderSuper();
    else _ui.listRwd.array = tab === RankPanelType.RANK ? this._ranks : this._days;
  }

  private _renderSuper(): void {
    const { _best: curWave, _claimed: claimed } = this;
    this._ui.listSuper.array = this._rows
      .map(
        ({ firstRwd, wave: index }): SuperRwd => ({
          index,
          curWave,
          rwd: ItemTool.splitAsItems(firstRwd),
          hasGet: claimed.includes(index),
          canGet: curWave >= index,
          close: () => this.closeMe(),
        }),
      )
      .sort((a, b) => Number(a.hasGet) - Number(b.hasGet) || a.index - b.index);
  }

  private get _ranks(): RankReward[] {
    return itemTiers(
      EndlessRwdTpl.getAll().map(({ id: rank, rwd }) => ({ rank, rwds: ItemTool.splitAsItems(rwd, ';', ',') })),
    );
  }

  private get _days(): RankReward[] {
    // Waves below the start are left out, and the start itself is included: from 15 the list
    // begins with wave 15.
    return EndlessTpl.getAll()
      .filter(({ wave }) => wave >= this._firstDaily)
      .map(({ rwd, wave }) => namedTier(StrTools.getLocalText(WAVE, [wave]), ItemTool.splitAsItems(rwd)));
  }
}
