/*
 * Lists the stars of a constellation that bring a random attribute, each with that attribute and
 * whether it can be refined.
 */
import { TipsBase } from '#game';
import { xingxiutips2UI } from '#views';
import { PetConstellationTpl } from './tpl/PetConstellationTpl';

/** Which attributes a constellation can bring, by its stars. */
export class PetConstellationAttrLib extends TipsBase<xingxiutips2UI, { readonly signId: number }> {
  constructor() {
    super(xingxiutips2UI);
  }

  protected override renderInfo(): void {
    const { listAttr } = this._ui;
    listAttr.ownRowHeights = true;
    // The index is counted after filtering: if only stars 2 and 4 have a random attribute, they
    // get indexes 1 and 2 and keep 2 and 4 as `star`.
    listAttr.array = PetConstellationTpl.getlistBySign(this._info.signId)
      .filter(({ isRandomAttr }) => isRandomAttr)
      .map(({ isCanRefine, lv, randomAttr }, i) => ({ star: lv, isCanRefine, attr: randomAttr, index: i + 1 }));
    this.fit(listAttr);
  }
}
