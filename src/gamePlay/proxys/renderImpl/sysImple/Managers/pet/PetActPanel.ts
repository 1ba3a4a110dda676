/*
 * Shows one bond with its pets and stars. renderInfo fills both lists from the bond, and refresh
 * repeats that while the panel is open, so stars activated meanwhile show up.
 */
import { SysRef, TipsBase, UITools } from '#game';
import { zhanlingtujian1UI } from '#views';
import { petsOf } from './bondState';
import type { PetRelationTpl } from './PetRelationTpl';

/** A bond with all its stars. */
export class PetActPanel extends TipsBase<zhanlingtujian1UI, PetRelationTpl> {
  constructor() {
    super(zhanlingtujian1UI);
  }

  showPanel(bond: PetRelationTpl): void {
    this.open(bond);
  }

  /** At the star to activate next. */
  protected override afterOpen(): void {
    super.afterOpen();
    const { listRelation } = this._ui;
    // Reads what renderInfo put in the list, so it has to come after rendering. With every star
    // active, next is -1.
    const next = listRelation.array.findIndex(({ index }) => !SysRef.petRelation.isAct(index));
    UITools.reveal(listRelation, next);
  }

  /** As long as it is open. */
  override refresh(): void {
    if (this.isOpen) this.renderInfo();
  }

  protected override renderInfo(): void {
    const { _info: bond, _ui } = this;
    _ui.labTitle.text = bond.name;
    _ui.listPet.array = petsOf(bond);
    _ui.listRelation.array = SysRef.petRelation.getTpl(bond.id);
  }
}
