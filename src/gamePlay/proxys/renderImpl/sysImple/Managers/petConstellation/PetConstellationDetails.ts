import type { PetTpl } from '#game';
import { SysRef, TipsBase } from '#game';
import { xingxiu2UI } from '#views';
import type { ConsChange } from './PetConstellationChange';

/** A pet that can give up a constellation. */
export interface Wearer {
  readonly pet: PetTpl;
  readonly boxId: number;
  readonly condSign: number;
  /** Who gets it. */
  readonly selPetSign: number;
}

/** Pets that wear a constellation: one of them can give it up for another. */
export class PetConstellationDetails extends TipsBase<xingxiu2UI, { readonly data: ConsChange }> {
  constructor() {
    super(xingxiu2UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ '13.71': ({ ret }) => !ret && this.closeMe() });
  }

  protected override renderInfo(): void {
    const { data } = this._info;
    const { imgNil, labName, listPet } = this._ui;
    labName.text = `${data.tpl.name}正戴在这些灵宠身上，从谁那里移来？`;
    this._ui.boxXiuxiu.dataSource = data.tpl;
    const { id: boxId, petSign: selPetSign } = data.box!;
    listPet.array = SysRef.pet.pets
      .filter(({ sign }) => SysRef.petStarMapManager.isWearConstell(data.tpl.sign, sign))
      .sort((a, b) => a.id - b.id)
      .map((pet): Wearer => ({ pet, boxId, condSign: data.tpl.sign, selPetSign }));
    imgNil.visible = !listPet.array.length;
  }
}
