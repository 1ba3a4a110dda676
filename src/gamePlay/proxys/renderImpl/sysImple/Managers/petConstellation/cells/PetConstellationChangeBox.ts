/*
 * Offers a constellation for a box of a star map, with its skill and the number of pets that wear
 * it. Depending on what stands in the box, one of two buttons shows: to take this one off or to
 * put it in. Both end in the same request.
 */
import { Box } from '#engine';
import { SysRef, setTexts } from '#game';
import type { ConsChange } from '../PetConstellationChange';
import { PetConstellationDetails } from '../PetConstellationDetails';
import { MapOper } from '../starMapRules';

/** A constellation that can stand in a box. */
export class PetConstellationChangeBox extends Box<ConsChange> {
  protected override onAwake(): void {
    super.onAwake();
    // A `talentid` of 0 empties the box.
    this.nodes.btnDisc.on('click', this, () => this._put(0));
    this.nodes.btnChange.on('click', this, this._wear);
  }

  override get dataSource(): ConsChange | null {
    return super.dataSource;
  }
  override set dataSource(change: ConsChange | null) {
    super.dataSource = change;
    if (!change) return;
    const { constell, currWear, tpl } = change;
    this.nodes.boxXingxiu.dataSource = tpl;
    const desc = this.nodes.htmlDesc;
    desc.innerHTML = SysRef.petConstellationManager.getSkillStr(tpl.skill, desc.fontSize);
    const words = { labName: tpl.name, labPeopMax: `/${tpl.wearMax}只`, labPeopCurr: `${currWear}` };
    setTexts(this.nodes, words);
    // With an empty box the left side is undefined, which equals no sign, so the button for
    // putting in shows.
    const isHere = constell?.sign === tpl.sign;
    this.nodes.btnDisc.visible = isHere;
    this.nodes.btnChange.visible = !isHere;
  }

  /** As many pets as may wear it already: one of them must give it up. */
  private _wear(): void {
    const change = this.dataSource!;
    // With a `wearMax` of 1 and one wearer, 1 >= 1 leads to the choice of a pet.
    if (change.currWear >= change.tpl.wearMax) PetConstellationDetails.getMe().open({ data: change });
    else this._put(change.tpl.sign);
  }

  private _put(talentid: number): void {
    // Needs data with a `box`, though the type leaves it optional.
    const { id: boxid, petSign: pettype } = this.dataSource!.box!;
    SysRef.sendRpcNotice('13.71', { operate: MapOper.WEAR, pettype, boxid, talentid });
  }
}
