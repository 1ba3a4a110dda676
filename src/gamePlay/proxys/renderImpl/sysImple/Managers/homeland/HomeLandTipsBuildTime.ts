/*
 * Fills a window with a building's lines and its times, taking the same kind of data as
 * HomeLandTips but with a list of times in place of bonuses and finds.
 */
import { TipsBase, UITools } from '#game';
import { jiayuantips2UI } from '#views';
import type { BuildingTip } from './HomeLandTips';
import type { TipLine } from './HomeLandTipsLine';

export interface TimeTip extends Pick<BuildingTip, 'cardList' | 'title' | 'type'> {
  readonly timeListArr?: readonly TipLine[];
}

/** Explains how long a building stores or builds. */
export class HomeLandTipsBuildTime extends TipsBase<jiayuantips2UI, TimeTip> {
  constructor() {
    super(jiayuantips2UI);
  }

  protected override renderInfo(): void {
    const { _info, _ui } = this;
    const { cardList = [], timeListArr = [], title, type } = _info;
    UITools.showViewSwitcherByName(_ui.buildImgBox, `${type}`);
    if (title) _ui.title.text = title;
    _ui.cardList.array = [...cardList];
    _ui.timeList.array = [...timeListArr];
    // Without times the whole section disappears, while the lines above stay.
    _ui.timeBox.visible = timeListArr.length > 0;
    this.fit(_ui.cardList);
    this.fit(_ui.timeList);
  }
}
