/*
 * Fills a list with the boxes of the pet given by `petSign`; `petStarMapManager` finds their
 * templates and turns each into display data.
 */
import { SysRef, TipsBase } from '#game';
import { xingtu1UI } from '#views';

/** All boxes of a pet's star map. */
export class PetStarMapOverview extends TipsBase<xingtu1UI, { readonly petSign: number }> {
  constructor() {
    super(xingtu1UI);
  }

  protected override renderInfo(): void {
    const { petStarMapManager } = SysRef;
    this._ui.listXingxiu.array = petStarMapManager
      .boxesOf(this._info.petSign)
      .map((tpl) => petStarMapManager.boxData(tpl));
  }
}
