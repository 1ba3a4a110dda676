/*
 * Shows the rewards of all bands in the ranking, and above them what the player's own place
 * brings. `NyCSBossManager` picks the own band and passes it in, again whenever a new ranking
 * arrives while the window is open.
 */
import { codeSkin, ItemTool, ManagerBase, RewardRankTpl, UIStage, UITools } from '#game';
import { kuafubosspaihang1UI } from '#views';
import { RANKING } from './fairRules';
import { medals } from './NyCSBossRankCell';

/** What the player's place brings now. */
interface OwnReward {
  readonly rwds: string;
  readonly lastLev: number;
  /** -1 is none: `labRank` says why. */
  readonly rankLev: number;
  readonly labRank: string;
}

/** What places in the ranking bring. */
export class NyCSBossRankRwd extends ManagerBase<kuafubosspaihang1UI> {
  /**
   * Set by `showPanel` before the window opens; `renderPanel` relies on that.
   */
  private _info!: OwnReward;

  constructor() {
    super(kuafubosspaihang1UI);
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
  }

  showPanel(info: OwnReward): void {
    this._info = info;
    if (this.isOpen) this.renderPanel();
    else {
      this.sendRpcNotice('16.1', { _type: RANKING });
      this.openMe();
    }
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(_ui.listRwd, _ui.imgArrow);
    // Filled once, as the bands come from a table. Each starts one after the end of the band
    // before: after 3, a band ending at 10 reads "4-10". The rows must therefore rise by rank.
    _ui.listRwd.array = RewardRankTpl.queryByType(RANKING).map(({ rank, rwds }, i, rows) => ({
      rank,
      lastRank: i ? rows[i - 1].rank + 1 : -1,
      item: ItemTool.splitAsItems(rwds),
    }));
  }

  protected override afterOpen(): void {
    this.renderPanel();
  }

  protected renderPanel(): void {
    const { _info: info, _ui } = this;
    const medal = medals[info.rankLev - 1];
    _ui.listMyItem.array = ItemTool.splitAsItems(info.rwds);
    _ui.imgMyRank.visible = !!medal;
    if (medal) _ui.imgMyRank.skin = codeSkin(medal);
    _ui.labRank.visible = !medal;
    // Without a place the reason is written, while the rewards passed in are still listed.
    _ui.labRank.text = info.rankLev === -1 ? info.labRank : medal ? '' : `${info.rankLev}`;
  }
}
