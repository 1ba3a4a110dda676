/*
 * Shows one level band with its name and a scrolling list of heroes, and opens the tip with more
 * detail on a tap.
 */
import type { List } from '#engine';
import { Box } from '#engine';
import { UITools } from '#game';
import { CardRecommTeamTip } from './CardRecommTeamTip';
import type { NewCardRecommTpl } from './NewCardRecommTpl';

/** Heroes that many play at the same level. */
export class NewCardRecommBox extends Box<NewCardRecommTpl> {
  protected override onAwake(): void {
    super.onAwake();
    // The band is read at the tap, so the tip follows later changes of dataSource.
    this.nodes.detailLabel.on('click', this, () => CardRecommTeamTip.getMe().open(this.dataSource));
    UITools.bindListScrollTip(this._heroes, this.nodes.imgArrow, this.nodes.imgUp, true);
  }

  override set dataSource(band: NewCardRecommTpl) {
    super.dataSource = band;
    if (!band) return;
    this.nodes.labName.text = band.levStr;
    // Ids 100804 and 100105 arrive as "100804_100|100105_100" and become two list entries.
    this._heroes.array = band.hero.split('|');
    this._heroes.scrollTo(0);
  }

  private get _heroes(): List {
    return this.nodes.listCard;
  }
}
