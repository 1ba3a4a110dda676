/*
 * Offers the inscriptions that fit a cell, with the one in place above them. renderInfo arranges
 * the panel for a filled or an empty cell, and a choice comes back through reqSet, which sends the
 * request for the cell given at opening.
 */
import { SysRef, TipsBase, UITools } from '#game';
import type { Int64 } from '#netData';
import { mingwengenghuanUI } from '#views';
import type { Inscription } from '../Inscription';

interface Choice {
  /**
   * Null when the cell is empty.
   */
  readonly equip: Inscription | null;
  readonly bag: readonly Inscription[];
  /** The cell. */
  readonly index: number;
}

/** Chooses an inscription for a cell. */
export class GraphOperPanel extends TipsBase<mingwengenghuanUI, Choice> {
  /** Below the one that stands there. */
  private _listEquipOrigTop = 0;

  constructor() {
    super(mingwengenghuanUI);
  }

  protected override initPanel(): void {
    super.initPanel();
    const { imgNext, imgPrev, listEquip } = this._ui;
    // Read once, before renderInfo first moves the list.
    this._listEquipOrigTop = listEquip.y;
    UITools.bindListScrollTip(listEquip, imgNext, imgPrev, true);
  }

  protected override renderInfo(): void {
    const { bag, equip } = this._info;
    const { boxEquip, imgNil, listEquip } = this._ui;
    // The bottom edge stays fixed while the top moves. With the scene's 148 and 484 it is 632; if
    // boxEquip stands at 0, an empty cell gives a list from 0 with height 632. The next filled
    // cell brings back 148 and 484.
    const bottom = listEquip.y + listEquip.height;
    boxEquip.visible = equip !== null;
    if (equip) boxEquip.dataSource = equip;
    listEquip.y = equip ? this._listEquipOrigTop : boxEquip.y;
    listEquip.height = bottom - listEquip.y;
    listEquip.array = bag;
    // The notice appears only if there is neither a candidate nor one in place.
    imgNil.visible = !bag.length && !equip;
  }

  reqSet(onlyId: Int64): void {
    SysRef.graphMan.reqSet(this._info.index, onlyId);
    this.closeMe();
  }
}
