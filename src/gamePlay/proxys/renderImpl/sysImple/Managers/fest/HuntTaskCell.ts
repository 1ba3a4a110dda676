import { Box } from '#engine';
import { SendMsgTools, SysRef, Texts } from '#game';

/** A chest for so many tasks. */
export interface HuntChest {
  readonly mainID: number;
  readonly subID: number;
  /** Tasks that it takes. */
  readonly con: number;
  readonly canGet: boolean;
  readonly got: boolean;
}

export class HuntTaskCell extends Box<HuntChest> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.rwd.on('click', this, this._tap);
  }

  override set dataSource(chest: HuntChest) {
    super.dataSource = chest;
    if (!chest) return;
    this.nodes.count.text = `${chest.con}`;
    this.nodes.tip.visible = chest.canGet && !chest.got;
    this.nodes.open.visible = chest.got;
  }

  private _tap(): void {
    const chest = this.dataSource;
    const { festActManager, festBAct } = SysRef;
    if (chest.got) SendMsgTools.messageLocalText(Texts.CLAIMED);
    else if (chest.canGet) SysRef.sendRpcNotice('28.12', { mainid: chest.mainID, subid: chest.subID });
    else (festActManager.isOpen ? festActManager : festBAct)._huntTask.renderSelectBox(chest);
  }
}
