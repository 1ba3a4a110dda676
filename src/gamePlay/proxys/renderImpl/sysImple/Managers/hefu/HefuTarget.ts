import type { PointerInput } from '#engine';
import type { ActFrameManager } from '#game';
import { ActivityImpl, ItemTool } from '#game';
import type { stHeFuTargetSync, stQueryDetailOAInfo_RET } from '#netData';
import { hefuzi1UI } from '#views';
import type { HefuGift } from './HefuActGift';
import { HefuActGift } from './HefuActGift';

/** Points of the days after servers became one, and what they bring. */
export class HefuTarget extends ActivityImpl<hefuzi1UI> {
  /** Points of the player. */
  smNum = 0;

  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, hefuzi1UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '28.101': this._gained });
  }

  rwdGot(subID: number): boolean {
    return this.isGot(subID);
  }

  private _gained({ points }: stHeFuTargetSync): void {
    this.smNum += points;
    if (this.isOpen) this.renderPanel();
  }

  override updateInfo(info: stQueryDetailOAInfo_RET): void {
    super.updateInfo(info);
    if (this._info !== info) return;
    this.smNum = Math.max(0, ...info.infos.map(({ oavalue }) => oavalue));
    if (this.isOpen) this.renderPanel();
  }

  protected override renderPanel(): void {
    const { _subTpls, smNum } = this;
    const next = _subTpls.find(({ param1 }) => param1 > smNum) ?? _subTpls.at(-1);
    if (!next) return;
    this._ui.labJifen.text = `${smNum}`;
    this._ui.labJifenTotle.text = `/${next.param1}`;
    this._ui.progBar.value = smNum / next.param1;
    this._ui.labNext.text = smNum < next.param1 ? '下一份礼' : '最后一份礼';
    this._ui.listPrevRwd.array = ItemTool.splitAsItems(next.rwd0);
    const gift = HefuActGift.getMe();
    if (gift.isOpen) gift.showPanel(this.items, this);
  }

  protected override checkTip(): void {
    const waits = this._subTpls.some(({ subID }) => this.isCanGet(subID));
    this._ui.imgTipRwd.visible = waits;
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, waits);
  }

  protected override mouse_click({ target }: PointerInput): void {
    if (target === this._ui.btnLibao) HefuActGift.getMe().showPanel(this.items, this);
  }

  get items(): readonly HefuGift[] {
    return this._subTpls.map((tpl) => ({ tpl }));
  }
}
