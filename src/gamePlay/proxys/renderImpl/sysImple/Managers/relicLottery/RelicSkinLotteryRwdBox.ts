import { Box, Label } from '#engine';
import { IconGrid, SysRef } from '#game';
import type { TrackGoal } from './goalTrack';
import { halvesOf } from './goalTrack';

/** A gift on the track: a tap claims it, or tells what it is. */
export class RelicSkinLotteryRwdBox extends Box<TrackGoal> {
  protected override onAwake(): void {
    super.onAwake();
    this.getChildByName('ctn')!.on('click', this, () => {
      const { canGet, hasGet, mainID, subID } = this.dataSource!.goal;
      if (canGet && !hasGet) SysRef.sendRpcNotice('28.12', { mainid: mainID, subid: subID });
    });
  }

  override set dataSource(entry: TrackGoal) {
    super.dataSource = entry;
    if (!entry) return;
    const { currCnt, goal } = entry;
    const { canGet, count, hasGet } = goal;
    for (const [i, filled] of halvesOf(entry).entries()) {
      const half = i ? 'imgDown' : 'imgUp';
      this.getChildByName(`${half}Bg`)!.visible = filled !== null;
      const bar = this.getChildByName(`${half}Prog`)!;
      bar.visible = filled !== null;
      bar.scaleY = filled ?? 0;
    }
    this.getChildByName('imgAv')!.visible = currCnt >= count;
    this.getChildByName('labPro', Label)!.text = `${count}`;
    const box = this.getChildByName('ctn')!;
    const icon = box.getChildByName('icon', IconGrid)!;
    icon.dataSource = goal;
    icon.mouseEnabled = !canGet || hasGet;
    icon.alpha = hasGet ? 0.5 : 1;
    this.getChildByName('imgdot')!.visible = canGet && !hasGet;
    this.getChildByName('act')!.visible = hasGet;
  }
}
