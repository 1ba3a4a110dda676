import { Box } from '#engine';
import { codeSkin, SysRef } from '#game';
import type { ChestState } from './ChestTab';

/** A chest for so many requests: claims it, or shows what it holds. */
export class FestTombRewardCell extends Box<ChestState> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnRwd.on('click', this, () => {
      const { canGet, hasGet, tpl } = this.dataSource;
      if (canGet && !hasGet) SysRef.sendRpcNotice('28.12', { mainid: tpl.mainID, subid: tpl.subID });
      else SysRef.festActManager._festTomb.PreviewByIndex(tpl.subID);
    });
  }

  override set dataSource(chest: ChestState) {
    super.dataSource = chest;
    if (!chest) return;
    const { canGet, hasGet, tpl } = chest;
    this.nodes.imgTipRwd.visible = canGet && !hasGet;
    this.nodes.imgGet.visible = hasGet;
    this.nodes.labCnt.text = `${tpl.param1}`;
    this.nodes.btnRwd.skin = codeSkin(hasGet ? 'img_box1.png' : 'img_box.png');
  }
}
