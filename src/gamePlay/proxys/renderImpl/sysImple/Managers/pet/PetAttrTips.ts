/*
 * Lists a pet's attribute groups and fits the box to their height.
 */
import { TipsBase } from '#game';
import { zhanling7shuxingTipsUI } from '#views';
import type { PetAttrValues } from './petAttrs';
import { attrGroups } from './petAttrs';

/** What a pet has of each attribute. */
export class PetAttrTips extends TipsBase<zhanling7shuxingTipsUI, PetAttrValues> {
  constructor() {
    super(zhanling7shuxingTipsUI);
  }

  protected override renderInfo(): void {
    const { boxAttr, labNone, listAttr } = this._ui;
    const groups = attrGroups(this._info);
    listAttr.ownRowHeights = true;
    listAttr.array = groups;
    labNone.visible = groups.length === 0;
    // Summed only after the groups are set, as their cells differ in height: 100 and 60 make 160.
    const height = listAttr.cells.reduce((sum, cell) => sum + cell.height, 0);
    listAttr.height = height;
    // Stays at least as high as labNone, which needs the room when there are no groups.
    boxAttr.height = Math.max(height, labNone.height);
  }
}
