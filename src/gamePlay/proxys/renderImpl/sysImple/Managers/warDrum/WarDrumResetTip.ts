/*
 * Shows what a reset returns at the hero's present drum level, and on confirmation checks the jade
 * and passes the request to the war drum panel. The texts and the button belong to initPanel,
 * while renderInfo draws what depends on the hero given to open.
 */
import type { Card } from '#game';
import {
  CoinType,
  GamePlayTpl,
  MyLogicData,
  StrTools,
  SysRef,
  showInRow,
  TipsBase,
  WarDrumTpl,
  WealthType,
} from '#game';
import { gudong5UI } from '#views';
import { RESET_PRICE } from './drumRules';

const WORDS = 1201; // 战鼓回到没有响过的时候，用掉的材料全部归还。
const TITLE = 10; // 重置战鼓

/** Asks before a hero's war drum begins anew, and shows what comes back. */
export class WarDrumResetTip extends TipsBase<gudong5UI, { readonly card: Card }> {
  constructor() {
    super(gudong5UI);
  }

  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    _ui.htmltem.innerHTML = StrTools.formatHTMLById(WORDS);
    _ui.imgItem.resID = CoinType.getCoinResId(WealthType.YB);
    _ui.labTitle.text = StrTools.getLocalText(TITLE);
    _ui.btnResolve.on('click', this, () => {
      const price = { id: WealthType.YB, count: GamePlayTpl.queryValueByID(RESET_PRICE) };
      // Returning here leaves the tip open when the jade doesn't suffice; otherwise the request
      // goes out and the tip closes without waiting for the answer.
      if (MyLogicData.isNotEnough([price], true)) return;
      SysRef.warDrumPanel.reqReset(this._info.card.OnlyID);
      this.closeMe();
    });
  }

  protected override renderInfo(): void {
    const { wardrumLev, wardrumType } = this._info.card;
    showInRow(this._ui.listItems, [...(WarDrumTpl.find(wardrumType, wardrumLev)?.resetItem ?? [])]);
    this._ui.labItem.text = `${GamePlayTpl.queryValueByID(RESET_PRICE)}`;
  }
}
