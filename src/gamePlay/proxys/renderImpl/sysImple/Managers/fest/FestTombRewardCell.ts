/*
 * Draws a chest and turns a click into a claim or a preview, whichever its state allows at that
 * moment. Subclasses override `preview` to reach their own tab.
 */
import { Box } from '#engine';
import { SysRef } from '#game';
import type { ChestState } from './ChestTab';

/** A chest for so many requests: claims it, or shows what it holds. */
export class FestTombRewardCell extends Box<ChestState> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => {
      const { canGet, hasGet, tpl } = this.dataSource;
      // A claimed chest takes the other branch as well, so it can still be looked into but isn't
      // claimed again.
      if (canGet && !hasGet) SysRef.sendRpcNotice('28.12', { mainid: tpl.mainID, subid: tpl.subID });
      else this.preview(tpl.subID);
    });
  }

  override set dataSource(chest: ChestState) {
    super.dataSource = chest;
    if (!chest) return;
    const { canGet, hasGet, tpl } = chest;
    const { count, got, rwd, tip } = this.nodes;
    tip.visible = canGet && !hasGet;
    got.visible = hasGet;
    rwd.visible = count.visible = !hasGet;
    count.text = `${tpl.param1}件`;
  }

  protected preview(subID: number): void {
    SysRef.festActManager._festTomb.PreviewByIndex(subID);
  }
}
