/*
 * Shows one area's events and reward, and asks for the reward when btnGet is tapped. The request
 * changes nothing here: the window is drawn anew on shanHaiChanged, from the same area object it
 * was opened with.
 */
import type { PointerInput } from '#engine';
import { StrTools, Texts, TipsBase } from '#game';
import { shanhaiquyu1UI } from '#views';
import { ShanHaiJingCmd } from './ShanHaiJingCmd';
import type { ShanHaiJingAreaVO } from './vo/ShanHaiJingAreaVO';

/** What there is in an area, and what is given for exploring all of it. */
export class ShanHaiJingAreaDetail extends TipsBase<shanhaiquyu1UI, { readonly area: ShanHaiJingAreaVO }> {
  constructor() {
    super(shanhaiquyu1UI);
  }

  protected override initManager(): void {
    this.followOpen({ shanHaiChanged: this.renderInfo });
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { chapterID: chapter, id: region } = this._info.area;
    if (target === this._ui.btnGet) this.sendRpcNotice(ShanHaiJingCmd.GetReward, { chapter, region });
  }

  protected override renderInfo(): void {
    const { area } = this._info;
    const { btnGet, imgArea, imgGetRewardTip, labCompleteProgress, labName, listEvent, listRwd } = this._ui;
    imgArea.skin = area.tpl.areaIcon;
    labName.text = area.name;
    labCompleteProgress.text = `${100 * area.completedPercent}%`;
    listEvent.array = area.getListEventData();
    listRwd.array = [...area.tpl.completedReward];
    // Three states: not fully explored is disabled and says CLAIM, explored with a reward waiting
    // is enabled, and explored with none waiting is disabled and says CLAIMED.
    btnGet.disabled = !area.isCompleted || !area.canGetReward;
    btnGet.label = StrTools.getLocalText(area.isCompleted && !area.canGetReward ? Texts.CLAIMED : Texts.CLAIM);
    imgGetRewardTip.visible = area.canGetReward;
  }
}
