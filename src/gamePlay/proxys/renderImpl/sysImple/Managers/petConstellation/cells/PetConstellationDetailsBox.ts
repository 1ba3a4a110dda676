/*
 * Shows a pet that wears the wanted constellation; its button asks the server to move that
 * constellation to the selected pet's box.
 */
import { Box } from '#engine';
import type { PetTpl } from '#game';
import { SysRef } from '#game';
import type { Wearer } from '../PetConstellationDetails';
import { MapOper } from '../starMapRules';

const STAR = { height: 20, space: -4, width: 20 };

/** A pet that can give up its constellation. */
export class PetConstellationDetailsBox extends Box<Wearer> {
  protected override onAwake(): void {
    super.onAwake();
    // The data is read on the click, so the request fits the pet on show at that moment.
    this.nodes.btnChange.on('click', this, () => {
      const { boxId: boxid, condSign: talentid, pet, selPetSign: pettype } = this.dataSource!;
      // `pettype` receives the constellation in `boxid`, and `pettype2` is the pet that gives it
      // up.
      SysRef.sendRpcNotice('13.71', { operate: MapOper.WEAR, pettype, boxid, talentid, pettype2: pet.sign });
    });
  }

  override get dataSource(): Wearer | null {
    return super.dataSource;
  }
  override set dataSource(wearer: Wearer | null) {
    super.dataSource = wearer;
    if (wearer) this._show(wearer.pet);
  }

  private _show({ headIcon, name, star }: PetTpl): void {
    const box = this.nodes.boxPet;
    box.nodes.icon.resID = `${headIcon}.png`;
    box.nodes.star.render(star, { ...STAR, room: box.width });
    this.nodes.labName.text = name;
  }
}
