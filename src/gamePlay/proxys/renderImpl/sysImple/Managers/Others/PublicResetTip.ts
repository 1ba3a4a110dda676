/*
 * Shows a reset request as a dialog: what comes back, what it costs, and a button that runs the
 * caller's function. The caller passes the whole request to open, which stores it before the panel
 * opens; afterOpen then fills the widgets from it. The request lives from open until afterClose,
 * so nothing of one request is left for the next. Widget handlers are bound in initPanel, apart
 * from the filling that happens on opening.
 */
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { chushoutishiUI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';
import { CoinType } from '../economy/CoinType';
import { showInRow } from '../item/showReturns';

interface ResetRequest {
  readonly items: readonly ItemEntry[];
  readonly titleStr?: string;
  /** Rich text. */
  readonly desc?: string;
  /** Label of the button. */
  readonly confirm?: string;
  /** A currency, and how much of it. */
  readonly costType?: number;
  readonly costNum?: number;
  readonly tips?: string;
  readonly fun?: () => void;
}

/** Lists the items that a step gives back before the player takes it. Idle: features that give things back list them on their own panels. */
export class PublicResetTip extends ManagerBase<chushoutishiUI> {
  /**
   * Null whenever no request is pending; afterOpen closes the panel again if it finds it so.
   */
  private _info: ResetRequest | null = null;
  private _title = '';

  constructor() {
    super(chushoutishiUI);
  }

  open(info: ResetRequest): void {
    this._info = info;
    this.openMe();
  }

  protected override initPanel(): void {
    const { btnCancel, btnSell, imgNext, imgPrev, labTitle, listItems } = this._ui;
    UIStage.getMe().setFree(this);
    // The scene's own title is kept here because afterOpen overwrites the label, and a later
    // request without titleStr needs it back.
    this._title = labTitle.text;
    UITools.bindListScrollTip(listItems, imgNext, imgPrev, true);
    btnCancel.on('click', this, this.closeMe);
    btnSell.on('click', this, this._confirm);
  }

  protected override afterOpen(): void {
    const { _info, _ui } = this;
    if (!_info) {
      this.closeMe();
      return;
    }
    const { costNum = 0, costType = 0 } = _info;
    // A cost counts only if both type and amount are above zero; a type with amount 0 is free, so
    // the cost box hides and the button stays enabled.
    const hasCost = costType > 0 && costNum > 0;
    showInRow(_ui.listItems, _info.items);
    _ui.labTitle.text = _info.titleStr ?? this._title;
    _ui.labTip.innerHTML = _info.desc ?? '';
    _ui.btnSell.label = _info.confirm ?? StrTools.getLocalText(Texts.CONFIRM);
    // With costNum 60, owning 59 disables the button and owning 60 leaves it enabled.
    _ui.btnSell.disabled = hasCost && CoinType.getCoinNum(costType) < costNum;
    _ui.boxUpgradeReqTool.visible = hasCost;
    if (hasCost) _ui.boxUpgradeReqTool.setItem({ type: costType, value: costNum });
    _ui.tipLab.text = _info.tips ?? '';
    _ui.tipLab.visible = _ui.tipLab.text !== '';
  }

  protected override afterClose(): void {
    this._info = null;
  }

  private _confirm(): void {
    // Read before closeMe, because afterClose drops the request that holds it.
    const { fun } = this._info ?? {};
    this.closeMe();
    fun?.();
  }
}
