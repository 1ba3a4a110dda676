import { Box } from '#engine';
import { ItemTool, StrTools, SysRef, Texts } from '#game';
import { FRiftCmd } from './FRiftCmd';
import type { KillingRwd } from './FRiftKillingRwdPanel';
import { FRiftKillingRwdPanel } from './FRiftKillingRwdPanel';

/** What so many woken ones give. */
export class FRiftKillingRwdCell extends Box<KillingRwd> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnOper.on('click', this, this._operate);
  }

  override set dataSource(entry: KillingRwd) {
    super.dataSource = entry;
    if (!entry) return;
    const { got, killedNum, tpl } = entry;
    const isReached = killedNum >= tpl.reqNum;
    this.nodes.labDesc.text = tpl.desc;
    this.nodes.labProg.text = `${killedNum}/${tpl.reqNum}`;
    this.nodes.prog.value = killedNum / tpl.reqNum;
    this.nodes.listRwds.array = ItemTool.splitAsItems(tpl.rwdInfo).map((ctn) => ({ ctn }));
    const button = this.nodes.btnOper;
    button.label = StrTools.getLocalText(got ? Texts.CLAIMED : isReached ? Texts.CLAIM : Texts.GO);
    button.skin = `ui/kit/btn-${isReached ? 'gold' : 'mist'}-s.png`;
    button.labelColors = isReached ? '#4B2E1D' : '#EDEEF0';
    button.disabled = got;
  }

  private _operate(): void {
    const { killedNum, tpl } = this.dataSource;
    if (killedNum >= tpl.reqNum) SysRef.fRiftManager.sendRpcNotice(FRiftCmd.REQ_GET_KILLING_RWD, { index: tpl.id });
    else FRiftKillingRwdPanel.getMe().closeMe();
  }
}
