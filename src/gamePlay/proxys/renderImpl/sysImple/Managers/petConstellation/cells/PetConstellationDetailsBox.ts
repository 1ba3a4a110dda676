import { Box, Label } from '#engine';
import type { PetTpl } from '#game';
import { EditorImg, StarRow, SysRef } from '#game';
import type { Wearer } from '../PetConstellationDetails';
import { MapOper } from '../starMapRules';

const STAR = { height: 20, space: -4, width: 20 };

/** A pet that can give up its constellation. */
export class PetConstellationDetailsBox extends Box<Wearer> {
  protected override onAwake(): void {
    super.onAwake();
    this.getChildByName('btnChange')!.on('click', this, () => {
      const { boxId: boxid, condSign: talentid, pet, selPetSign: pettype } = this.dataSource!;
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
    const box = this.getChildByName('boxPet')!;
    box.getChildByName('icon', EditorImg)!.resID = `${headIcon}.png`;
    box.getChildByName('star', StarRow)!.render(star, { ...STAR, room: box.width });
    this.getChildByName('labName', Label)!.text = name;
  }
}
