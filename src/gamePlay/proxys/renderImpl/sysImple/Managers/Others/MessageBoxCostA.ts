/*
 * Asks for a yes before a currency is spent, with an optional tick whose state goes to the caller.
 * `renderInfo` sets up the box anew for each question, and `_confirm` checks the balance, closes
 * the box and then runs `fun`. The box itself pays nothing and doesn't remember the tick.
 */
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { tishi5UI } from '#views';
import { CoinType } from '../economy/CoinType';
import { TipsBase } from '../tips/TipsBase';

interface CoinQuestion {
  /** Rich text. */
  readonly desc: string;
  readonly titleStr?: string;
  readonly costType?: number;
  /**
   * 0 or none hides the cost and skips the check of the balance.
   */
  readonly costNum?: number;
  /** Shows what the player has beside the cost. */
  readonly useBoxCost1?: boolean;
  /** Label of the button. */
  readonly confirm?: string;
  /** Beside the tick; without it there is none. */
  readonly tipDesc?: string;
  readonly fun?: (isTicked: boolean) => void;
}

const WHITE = '#EDEEF0';

/** Asks before a currency is paid, and stays while it is lacking. */
export class MessageBoxCostA extends TipsBase<tishi5UI, CoinQuestion> {
  private _title = '';

  constructor() {
    super(tishi5UI);
  }

  protected override initPanel(): void {
    super.initPanel();
    const { boxCost1, btnCancel, btnConfirm, htmlDesc1, labTitle } = this._ui;
    // The layout's own title is saved here, since `renderInfo` overwrites the label and a later
    // question without `titleStr` needs it back.
    this._title = labTitle.text;
    htmlDesc1.visible = false;
    boxCost1._color1 = boxCost1._color2 = WHITE;
    btnCancel.on('click', this, this.closeMe);
    btnConfirm.on('click', this, this._confirm);
  }

  protected override renderInfo(): void {
    const { _info, _ui } = this;
    const { costNum = 0, costType = 0, tipDesc, useBoxCost1 = false } = _info;
    _ui.htmlDesc.innerHTML = _info.desc;
    _ui.labTitle.text = _info.titleStr ?? this._title;
    _ui.bigcostbox.visible = costNum !== 0;
    _ui.boxCost1.visible = useBoxCost1;
    // The two cost boxes take turns, so one of them is hidden whatever the question asks.
    _ui.boxCost.visible = !useBoxCost1;
    if (useBoxCost1) _ui.boxCost1.setItem({ type: costType, value: costNum });
    _ui.imgItem.resID = CoinType.getCoinResId(costType);
    _ui.labItem.text = StrTools.getCurrencyStr(costNum);
    _ui.btnConfirm.label = _info.confirm ?? StrTools.getLocalText(Texts.CONFIRM);
    // The view is used again, so a tick from the last question would otherwise carry over.
    _ui.checkTips.selected = false;
    _ui.boxTips.visible = !!tipDesc;
    _ui.labTips.text = tipDesc ?? '';
  }

  /** A change of the bag must not clear the tick. */
  protected override refresh(): void {}

  private _confirm(): void {
    const { costNum: count = 0, costType: id = 0, fun } = this._info;
    // Returning here leaves the box open with its tick, and `fun` doesn't run.
    if (count && MyLogicData.isNotEnough([{ id, count }], true)) return;
    const { selected } = this._ui.checkTips;
    // Closed before `fun` runs, so that a callback may open this box again without having it
    // closed on return.
    this.closeMe();
    fun?.(selected);
  }
}
