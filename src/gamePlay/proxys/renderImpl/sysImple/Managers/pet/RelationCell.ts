import { Box } from '#engine';
import { StrTools, SysRef, Texts } from '#game';
import { petsOf, starsOf } from './bondState';
import { PetActPanel } from './PetActPanel';
import type { PetRelationTpl } from './PetRelationTpl';

const TOP = 1926; // 已满星
const INACTIVE = 1254; // 未激活

interface ShownBond {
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
    this.nodes.look.on('click', this, () => PetActPanel.getMe().showPanel(this.dataSource!.tpl));
  }

  override get dataSource(): ShownBond | null {
    return super.dataSource;
  }
  override set dataSource(bond: ShownBond | null) {
    super.dataSource = bond;
    if (!bond) return;
    const { tip, tpl } = bond;
    const isActive = SysRef.petRelation.isAct(tpl.index);
    this.nodes.listPet.array = petsOf(tpl);
    this.nodes.name.text = tpl.name;
    this.nodes.star.text = `${tpl.star}星`;
    this.nodes.tip.visible = tip;
    const desc = this.nodes.desc;
    desc.text = tpl.attrDesc.join('\n');
    desc.color = isActive ? GIVEN : IDLE;
    const next = SysRef.petRelation.getTpl(tpl.id).find(({ index }) => !SysRef.petRelation.isAct(index)) ?? tpl;
    const { have, need } = starsOf(next);
    this.nodes.way.value = need ? have / need : 1;
    this.nodes.way.nodes.labWay.text = `${have}/${need}星`;
    const state = isActive ? (tpl.isMax ? TOP : Texts.ACTIVE) : INACTIVE;
    this.nodes.state.text = StrTools.getLocalText(state);
  }
}
