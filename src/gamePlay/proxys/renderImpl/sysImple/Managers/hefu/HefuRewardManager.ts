import type { PointerInput } from '#engine';
import type { ActFrameManager } from '#game';
import { ActivityImpl, ItemTool, NetUtils, StrTools, Texts } from '#game';
import { hefuzi4UI } from '#views';

/** Its rows stand for the days of the event. */
const DAYS = 127;
const WORDS = '#EDEEF0';
const SIZE = 20;

/** One reward for all who come. */
export class HefuRewardManager extends ActivityImpl<hefuzi4UI> {
  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, hefuzi4UI);
  }

  protected override renderPanel(): void {
    const [first] = this._subTpls;
    if (!first || !this._mainTpl) {
      const lines = ['HefuRewardManager.mouse_click 错误日志:', `mainID:${this._subid}`, JSON.stringify(this._info)];
      NetUtils.submitErrorInfo(lines.join('\n'));
      return;
    }
    const isClaimed = ((this._info?.awardedBit ?? 0) & DAYS) !== 0;
    this._ui.htmlLab.innerHTML = StrTools.formatHTML(this._mainTpl.desc, WORDS, SIZE);
    this._ui.Listitem.array = ItemTool.splitAsItems(first.rwd0);
    this._ui.btnGet.label = StrTools.getLocalText(isClaimed ? Texts.CLAIMED : Texts.CLAIM);
    this._ui.btnGet.disabled = isClaimed;
  }

  protected override checkTip(): void {
    const waits = ((this._info?.canAwardBit ?? 0) & DAYS) !== 0;
    this._ui.imgTip.visible = waits;
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, waits);
  }

  protected override mouse_click({ target }: PointerInput): void {
    const [first] = this._subTpls;
    if (target === this._ui.btnGet && first) this.sendRpcNotice('28.12', { mainid: first.mainID, subid: first.subID });
  }
}
