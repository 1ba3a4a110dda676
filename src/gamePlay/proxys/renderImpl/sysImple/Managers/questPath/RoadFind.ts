import { Box } from '#engine';
import { ItemTool, SysRef, TipsWrapper } from '#game';
import type { MilestoneLine } from './questRules';

/** What lies beside the road: its gift, until it was taken. */
export class RoadFind extends Box<MilestoneLine> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, this._tapped);
  }

  override set dataSource(line: MilestoneLine) {
    super.dataSource = line;
    if (!line) return;
    const { canget, isget, max, tpl } = line;
    const { got, icon, labSteps, tip } = this.nodes;
    icon.dataSource = ItemTool.splitAsItem(tpl.rwd0);
    icon.visible = labSteps.visible = !isget;
    got.visible = isget;
    tip.visible = canget && !isget;
    labSteps.text = `${max}步`;
  }

  private _tapped(): void {
    const { btnindex: subid, canget, isget, tpl } = this.dataSource;
    if (canget && !isget) SysRef.sendRpcNotice('28.12', { mainid: tpl.mainID, subid, num: 1 });
    else TipsWrapper.getMe().showTips(this.nodes.icon.info);
  }
}
