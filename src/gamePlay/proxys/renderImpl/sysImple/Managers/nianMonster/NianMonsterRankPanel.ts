import type { stRankPlayer } from '#netData';
import { huodongboss3UI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';
import type { RankTier } from '../activity/RankTier';
import { NianMonsterTools } from './NianMonsterTools';

/** Who has hurt the beasts most, and what places bring at the end. */
export class NianMonsterRankPanel extends ManagerBase<huodongboss3UI> {
  private _places: readonly stRankPlayer[] = [];
  private _tiers: readonly RankTier[] = [];

  constructor() {
    super(huodongboss3UI);
  }

  get type(): number {
    return NianMonsterTools.Type.NIANMONSTER;
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
  }

  openPanel(places: readonly stRankPlayer[], tiers: readonly RankTier[]): void {
    this._places = places;
    this._tiers = tiers;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getInstance().setFree(this);
    this._ui.tabRank.on('select', this, this._show);
  }

  protected override afterOpen(): void {
    const { listRank, listRwd, tabRank } = this._ui;
    listRank.array = [...this._places];
    listRwd.array = [...this._tiers];
    tabRank.selectedIndex = 0;
    this._show();
  }

  private _show(): void {
    const { boxRank, boxRwd, tabRank } = this._ui;
    boxRank.visible = tabRank.selectedIndex === 0;
    boxRwd.visible = !boxRank.visible;
  }
}
