/*
 * Shows a ranking on one tab and the rewards by place on the other, with the player's own row
 * apart from the list. A caller hands over places and tiers through openPanel; a later refreshRank
 * swaps the places, keeps the tiers and redraws when the panel is open. Each redraw works out the
 * player's row first, since its rank also feeds the reward rows.
 */
import type { stRankPlayer } from '#netData';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { huodongboss3UI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';
import type { RankTier } from '../activity/RankTier';
import { withMine } from '../activity/RankTier';
import { FeatureTool } from '../role/FeatureTool';
import { SexType } from '../role/SexType';
import type { Placed } from './NianMonsterRankBox';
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

  /** Others have come further, or the first answer is there. */
  refreshRank(places: readonly stRankPlayer[]): void {
    this._places = places;
    if (this.isOpen) this._render();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabRank.on('select', this, this._show);
  }

  protected override afterOpen(): void {
    this._render();
    // Each opening starts on the ranking; _show is called directly, so the boxes are right even if
    // setting the same index fires no select.
    this._ui.tabRank.selectedIndex = 0;
    this._show();
  }

  private _render(): void {
    const { boxOwn, listRank, listRwd } = this._ui;
    const own = this._own;
    listRank.array = [...this._places];
    boxOwn.dataSource = own;
    listRwd.array = withMine(this._tiers, own.rank);
  }

  /** The player stands below all others, listed or not. */
  private get _own(): Placed {
    // Ids are compared as text, so a difference in their types cannot hide a match; a player who
    // is not found gets rank 0.
    const own = this._places.find(({ guid }) => `${guid}` === `${MyLogicData.roleOnlyId}`);
    const { getMyCosBorderID } = FeatureTool;
    return {
      rank: own?.rank ?? 0,
      szName: StrTools.nameWithZone(MyLogicData.name, MyLogicData.roleOnlyId),
      dwValue: NianMonsterTools.getAlldamage(this.type),
      headId: SexType.myLook,
      headFrameId: getMyCosBorderID(),
    };
  }

  private _show(): void {
    const { boxRank, boxRwd, tabRank } = this._ui;
    // Index 0 shows the ranking, any other index the rewards.
    boxRank.visible = tabRank.selectedIndex === 0;
    boxRwd.visible = !boxRank.visible;
  }
}
