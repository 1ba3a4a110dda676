/*
 * Draws a box of the star map by its state: lit, next or far, and with or without a constellation.
 * A tap leads on from that same state, either to a panel or to a message.
 */
import { Box } from '#engine';
import { SendMsgTools, setVisible } from '#game';
import type { Constellation } from '../consTypes';
import { PetConsUseType } from '../consTypes';
import { PetConstellationChange } from '../PetConstellationChange';
import { PetConstellationTips } from '../PetConstellationTips';
import type { PetGeZiTpl } from '../tpl/PetGeZiTpl';

export interface MapBox {
  readonly tpl: PetGeZiTpl;
  readonly isUnlock: boolean;
  /**
   * What the box still waits for; when empty, a tap on a closed box says nothing.
   */
  readonly unlockStr: string;
  readonly wearConst: Constellation | null;
  readonly isCanWearCons: boolean;
  /** The next one to light. */
  readonly isNext: boolean;
}

/** A box on the star map of a pet. */
export class PetStarMapBox extends Box<MapBox> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, this._press);
  }

  override get dataSource(): MapBox | null {
    return super.dataSource;
  }
  override set dataSource(box: MapBox | null) {
    super.dataSource = box;
    if (!box) return;
    const { isCanWearCons, isNext, isUnlock, wearConst } = box;
    // The sign for adding needs a box that is open and empty, whereas the red dot follows
    // `isCanWearCons` alone.
    setVisible(this.nodes, {
      lit: isUnlock,
      next: isNext,
      far: !isUnlock && !isNext,
      imgXingxiu: !!wearConst,
      labName: !!wearConst,
      imgAdd: isUnlock && !wearConst,
      imgTip: isCanWearCons,
    });
    this.nodes.imgXingxiu.resID = wearConst ? `${wearConst.icon}.png` : '';
    this.nodes.labName.text = wearConst?.name ?? '';
  }

  /**
   * The order counts: a worn constellation is explained first, an open empty box offers a choice,
   * and a closed one tells its condition.
   */
  private _press(): void {
    if (!this.dataSource) return;
    const { isUnlock, tpl: box, unlockStr, wearConst: constell } = this.dataSource;
    if (constell) PetConstellationTips.getMe().openTips({ constell, useType: PetConsUseType.NOTGRAY_CHANGE, box });
    else if (isUnlock) PetConstellationChange.getMe().open({ constell: null, box });
    else if (unlockStr) SendMsgTools.message(unlockStr);
  }
}
