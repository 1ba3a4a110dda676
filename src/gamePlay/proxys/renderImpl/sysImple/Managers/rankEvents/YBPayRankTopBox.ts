import { Box } from '#engine';
import { CoinType, medalOf, StrTools, Texts, UITools } from '#game';

const JADE = 2;
const VIEWS = ['', '1st', '2nd', '3rd'];
/** Where the name stands below a value. */
const BELOW = 112;
/** Where the name stands without a value. */
const ALONE = 128;

/** One of the first three places. One that nobody has is only a place. */
export interface TopRank {
  readonly rank: number;
  readonly val?: number;
  readonly name?: string;
  /** What the value counts: jade if not given. */
  readonly titleDesc?: string;
}

/** One of the first three of a ranking. */
export class YBPayRankTopBox extends Box<TopRank> {
  override set dataSource(top: TopRank) {
    super.dataSource = top;
    if (!top) return;
    const { name, rank, titleDesc, val } = top;
    const unit = titleDesc || CoinType.getCoinName(JADE);
    this.nodes.labFloor.text = val ? `[${StrTools.getCurrencyStr(val)}${unit}]` : '';
    const words = this.nodes.labName;
    words.text = name || StrTools.getLocalText(Texts.NOBODY_YET);
    words.y = val ? BELOW : ALONE;
    const medal = this.nodes.imgRank;
    const views = this.nodes.imgRankBox;
    medal.visible = !views;
    if (views) UITools.showViewSwitcherByName(views, VIEWS[rank] ?? '');
    else medal.skin = medalOf(rank);
  }
}
