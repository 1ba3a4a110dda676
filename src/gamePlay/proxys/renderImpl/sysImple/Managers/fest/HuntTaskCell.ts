import { Box, Label } from '#engine';
import { SendMsgTools, SysRef } from '#game';

const CLAIMED = 364; // 已领取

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
    this.getChildByName('rwd')!.on('click', this, this._tap);
  }

  override set dataSource(chest: HuntChest) {
    super.dataSource = chest;
    if (!chest) return;
    this.getChildByName('count', Label)!.text = `${chest.con}`;
    this.getChildByName('tip')!.visible = chest.canGet && !chest.got;
    this.getChildByName('open')!.visible = chest.got;
  }

  private _tap(): void {
    const chest = this.dataSource!;
    const { festActManager, festBAct } = SysRef;
    if (chest.got) SendMsgTools.messageLocalText(CLAIMED);
    else if (chest.canGet) SysRef.sendRpcNotice('28.12', { mainid: chest.mainID, subid: chest.subID });
    else (festActManager.isOpen ? festActManager : festBAct)._huntTask.renderSelectBox(chest);
  }
}
