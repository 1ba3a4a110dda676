import { Box } from '#engine';
import { ItemTool, StrTools, SysRef, Texts } from '#game';
import type { MilestoneLine } from './questRules';

/** A milestone of the path. */
export class TotalChargeCell extends Box<MilestoneLine> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnGet.on('click', this, this._claim);
  }

  override set dataSource(line: MilestoneLine) {
    super.dataSource = line;
    if (!line) return;
    const { canget, current, isget, max, tpl } = line;
    this.nodes.condition.innerHTML = StrTools.formatHTML(tpl.desc);
    this.nodes.current.text = `${Math.min(current, max)}/${max}`;
    this.nodes.rewardList.array = ItemTool.splitAsItems(tpl.rwd0);
    const button = this.nodes.btnGet;
    button.label = StrTools.getLocalText(isget ? Texts.CLAIMED : Texts.CLAIM);
    button.disabled = !canget;
  }

  private _claim(): void {
    const { btnindex: subid, current, max, tpl } = this.dataSource;
    if (current >= max) SysRef.sendRpcNotice('28.12', { mainid: tpl.mainID, subid, num: 1 });
  }
}
