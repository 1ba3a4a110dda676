import { Box } from '#engine';
import { ItemTool, SendMsgTools, StrTools, SysRef } from '#game';
import { heldArtifacts } from './heldArtifacts';
import { XQLotteryConvert } from './XQLotteryConvert';
import { XQLotteryConvertTip } from './XQLotteryConvertTip';
import type { XQLotteryConvertTpl } from './XQLotteryConvertTpl';

const NOT_CHOSEN = 689; // 请先选择要兑换的仙器
const NOT_HELD = 690; // 你还没有这件仙器，请重新选择

/** An exchange: the artifact that the player gives, the material beside it, and what comes back. */
export class XQLotteryConvertBox extends Box<XQLotteryConvertTpl> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.optionaItem.on('click', this, () => XQLotteryConvertTip.getMe().choose(this.dataSource));
    this.nodes.btnBuy.on('click', this, this._exchange);
  }

  override set dataSource(row: XQLotteryConvertTpl) {
    super.dataSource = row;
    if (!row) return;
    const options = this.nodes.optionaItem;
    const chosen = this._chosen;
    options.nodes.ctn.dataSource = chosen ?? null;
    options.nodes.add.visible = !chosen;
    this.nodes.fixedRwd.dataSource = ItemTool.splitAsItems(row.fixedMaterial)[0] ?? null;
    this.nodes.rwd.dataSource = ItemTool.splitAsItems(row.convertItem)[0] ?? null;
    this.nodes.labDesc.innerHTML = StrTools.formatHTML(row.text);
  }

  private get _chosen() {
    const { optionalItem, type } = this.dataSource;
    const [place] = XQLotteryConvert.getMe().getVal(type);
    return ItemTool.splitAsItems(optionalItem)[place - 1];
  }

  private _exchange(): void {
    const { type } = this.dataSource;
    const chosen = this._chosen;
    const [artifact] = chosen ? heldArtifacts(chosen.dwBaseId) : [];
    if (!chosen) SendMsgTools.messageLocalText(NOT_CHOSEN);
    else if (artifact) SysRef.sendRpcNotice('2.147', { itemonlyid: artifact.i64ItemID, type });
    else {
      XQLotteryConvert.getMe().setVal(type, [0]);
      SendMsgTools.messageLocalText(NOT_HELD);
    }
  }
}
