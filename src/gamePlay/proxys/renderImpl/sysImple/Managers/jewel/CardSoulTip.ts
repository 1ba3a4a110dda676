import type { Sprite } from '#engine';
import type { GridItem } from '#game';
import { GetWayTip, ItemTool, onInk, QueryTools, ROLE_EXPERIENCE, StrTools, SysRef, showHead, TipsBase } from '#game';
import { daojutips11UI } from '#views';
import { CardSoulResolveTip } from './CardSoulResolveTip';

/** Explains the soul of a hero, of which treasures are made. */
export class CardSoulTip extends TipsBase<daojutips11UI, GridItem> {
  constructor() {
    super(daojutips11UI);
  }

  openTips(info: GridItem, attachObj: Sprite | null = null, canOper = false): void {
    this.open(info, attachObj, canOper);
  }
  openId(dwBaseId: number, showBtn = false): void {
    this.openTips(QueryTools.readItemTemplate({ dwBaseId, dwCount: 1 }), null, showBtn);
  }
  open4Exp(): void {
    this.openId(ROLE_EXPERIENCE);
  }

  protected override initPanel(): void {
    super.initPanel();
    const { btnComb, btnGetWay, btnResolve } = this._ui;
    const leave = (act: (item: GridItem) => void) => (): void => {
      const { _info: item } = this;
      this.closeMe();
      act(item);
    };
    btnComb.on(
      'click',
      this,
      leave(() => SysRef.jewCombMan.openMe()),
    );
    btnResolve.on(
      'click',
      this,
      leave((item) => CardSoulResolveTip.getMe().open(item)),
    );
    btnGetWay.on('click', this, () => GetWayTip.getMe().open(this._info));
  }

  protected override renderInfo(): void {
    const { _info: item, _ui } = this;
    showHead(_ui, item);
    _ui.labHave.text = StrTools.getCurrencyStr(QueryTools.getQuantityOfItems(item.dwBaseId).have);
    _ui.labDesc.innerHTML = onInk(item.baseInfo.desc);
    this.fit(_ui.labDesc);
    const isOwned = this._canOper && !!item.i64Id;
    _ui.btnComb.visible = _ui.btnResolve.visible = isOwned;
    _ui.btnGetWay.visible = ItemTool.getAccessList(item).length > 0;
    _ui.boxUse.visible = isOwned || _ui.btnGetWay.visible;
  }
}
