/*
 * Asks for consent before gear is turned back, showing what it costs and what is returned.
 * `showPanel` stores the gear and the callback before opening, since `afterOpen` and `_confirm`
 * read them. The panel sends nothing itself: the callback does the work.
 */
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { zhuangbeihuituiUI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';
import type { GridItem } from '../grid/GridItem';

const EXPLAINED = 1210; // 还原后装备恢复初始状态，并返还以下材料：

/** Asks before the awakening of gear is undone. */
export class EquipBackTip extends ManagerBase<zhuangbeihuituiUI> {
  private _info!: GridItem;
  private _cb: (() => void) | null = null;

  constructor() {
    super(zhuangbeihuituiUI);
  }

  /** `cb` runs when the player agrees and can pay. */
  showPanel(info: GridItem, cb: () => void): void {
    this._info = info;
    this._cb = cb;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const { btnCancel, btnSure, labDesc } = this._ui;
    labDesc.innerHTML = StrTools.formatHTMLById(EXPLAINED);
    btnCancel.on('click', this, this.closeMe);
    btnSure.on('click', this, this._confirm);
  }

  protected override afterOpen(): void {
    const { boxCost1, boxCost2, listItem } = this._ui;
    const { awakeBackArr = [], backCostArr = [] } = this._info.equipInfo ?? {};
    // Goes by the boxes, not the costs: with one cost the first box is filled and the second
    // hidden. Gear without `equipInfo` hides both.
    for (const [i, box] of [boxCost1, boxCost2].entries()) {
      box.visible = i < backCostArr.length;
      if (box.visible) box.setItem(backCostArr[i]);
    }
    listItem.array = awakeBackArr;
  }

  private _confirm(): void {
    // When something is lacking, the panel stays open and the callback does not run.
    if (MyLogicData.isNotEnough(this._info.equipInfo?.backCostArr ?? [], true)) return;
    // Taken before closing and run after it, so that the callback works with this panel already
    // closed.
    const confirmed = this._cb;
    this.closeMe();
    confirmed?.();
  }
}
