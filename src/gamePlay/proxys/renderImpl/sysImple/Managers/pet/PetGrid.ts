import type { Label, Sprite } from '#engine';
import { SysRef } from '../../SysRef';
import { PetFace } from './PetFace';
import type { PetTpl } from './PetTpl';

export type ShownPet = PetTpl & { readonly showname?: string };

/** A pet in a list: whether the player has it, and whether it waits for something. */
export class PetGrid extends PetFace<ShownPet> {
  protected override render(pet: ShownPet): void {
    super.render(pet);
    const { showname = '', unlock } = pet;
    const { name }: { readonly icon: Sprite; readonly name?: Label } = this.nodes;
    if (name) name.text = showname;
    this.nodes.icon.gray = !unlock;
    this._show(this.nodes.lock, !unlock);
    this._show(this.nodes.tip, SysRef.pet.hasTip(pet));
  }

  private _show(child: Sprite | undefined, visible: boolean): void {
    if (child) child.visible = visible;
  }
}
