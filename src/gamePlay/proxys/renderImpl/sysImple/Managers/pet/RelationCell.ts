import { Box, Label, List } from '#engine';
import { StrTools, SysRef } from '#game';
import type { BondPetCell } from './BondPetCell';
import { petsOf } from './bondState';
import { PetActPanel } from './PetActPanel';
import type { PetRelationTpl } from './PetRelationTpl';

const TOP = 1926; // 已满星
const ACTIVE = 990; // 已激活
const INACTIVE = 1254; // 未激活

export interface ShownBond {
  readonly tpl: PetRelationTpl;
  /** One of its stars can be activated. */
  readonly tip: boolean;
}

/** Colour of what it gives. */
const GIVEN = '#1C8A6A';
/** Colour of what it would give. */
const IDLE = '#5A5A5A';

/** A bond, with the pets that it needs and what it gives. */
export class RelationCell extends Box<ShownBond> {
  protected override onAwake(): void {
    super.onAwake();
    this.getChildByName('look')?.on('click', this, () => PetActPanel.getMe().showPanel(this.dataSource!.tpl));
  }

  override get dataSource(): ShownBond | null {
    return super.dataSource;
  }
  override set dataSource(bond: ShownBond | null) {
    super.dataSource = bond;
    if (!bond) return;
    const { tip, tpl } = bond;
    const isActive = SysRef.petRelation.isAct(tpl.index);
    (this.getChildByName('listPet', List)! as List<BondPetCell>).array = petsOf(tpl);
    this.getChildByName('name', Label)!.text = tpl.name;
    this.getChildByName('star', Label)!.text = `${tpl.star}星`;
    this.getChildByName('tip')!.visible = tip;
    const desc = this.getChildByName('desc', Label)!;
    desc.text = tpl.attrDesc.join('\n');
    desc.color = isActive ? GIVEN : IDLE;
    const state = isActive ? (tpl.isMax ? TOP : ACTIVE) : INACTIVE;
    this.getChildByName('state', Label)!.text = StrTools.getLocalText(state);
  }
}
