/*
 * Draws one gift of the track and claims it by a tap. Setting the data paints the two half bars
 * through halvesOf, then the marks for reached, claimable and claimed.
 */
import { Box } from '#engine';
import { SysRef } from '#game';
import type { TrackGoal } from './goalTrack';
import { halvesOf } from './goalTrack';

/** A gift on the track: a tap claims it, or tells what it is. */
export class RelicSkinLotteryRwdBox extends Box<TrackGoal> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.ctn.on('click', this, () => {
      const { canGet, hasGet, mainID, subID } = this.dataSource.goal;
      if (canGet && !hasGet) SysRef.sendRpcNotice('28.12', { mainid: mainID, subid: subID });
    });
  }

  override set dataSource(entry: TrackGoal) {
    super.dataSource = entry;
    if (!entry) return;
    const { currCnt, goal } = entry;
    const { canGet, count, hasGet } = goal;
    // For a gift at 30 between 10 and 50, 25 draws give 0.5 above and 0 below. Null hides a half,
    // while 0 keeps its empty ground.
    for (const [i, filled] of halvesOf(entry).entries()) {
      const half = i ? 'imgDown' : 'imgUp';
      this.nodes[`${half}Bg`].visible = filled !== null;
      const bar = this.nodes[`${half}Prog`];
      bar.visible = filled !== null;
      bar.scaleY = filled ?? 0;
    }
    this.nodes.imgAv.visible = currCnt >= count;
    this.nodes.labPro.text = `${count}`;
    const box = this.nodes.ctn;
    const icon = box.nodes.icon;
    icon.dataSource = goal;
    // While the gift can be claimed the icon leaves the tap to ctn.
    icon.mouseEnabled = !canGet || hasGet;
    icon.alpha = hasGet ? 0.5 : 1;
    this.nodes.imgdot.visible = canGet && !hasGet;
    this.nodes.act.visible = hasGet;
  }
}
