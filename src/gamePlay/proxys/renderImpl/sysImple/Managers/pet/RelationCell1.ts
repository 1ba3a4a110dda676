/*
 * Draws one star of a bond and lets the player activate it. Setting `dataSource` sorts the star
 * into active, next or ahead, and the button, costs and step follow from that. A tap reads the
 * bond again and asks the server; the cell doesn't mark itself active.
 */
import { Box } from '#engine';
import { SendMsgTools, StrTools, SysRef, showStep, Texts } from '#game';
import { canPayBond, isReady } from './bondState';
import type { PetRelationTpl } from './PetRelationTpl';

const ACTIVATE = 1654; // 激活
const UNREADY = 71; // 尚未达成条件

/** Colour of what it gives. */
const GIVEN = '#1C8A6A';
/** Colour of what it would give. */
const IDLE = '#5A5A5A';

/** A bond at one of its stars: what that needs, gives and costs. */
export class RelationCell1 extends Box<PetRelationTpl> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnOper.on('click', this, this._activate);
  }

  override get dataSource(): PetRelationTpl | null {
    return super.dataSource;
  }
  override set dataSource(bond: PetRelationTpl | null) {
    super.dataSource = bond;
    if (!bond) return;
    const { attrDesc, costSrc, desc, index, star } = bond;
    const isActive = SysRef.petRelation.isAct(index);
    const isNext = !isActive && !SysRef.petRelation.isAhead(bond) && isReady(bond);
    this.nodes.star.text = `${star}星`;
    this.nodes.labDesc.text = desc;
    const gifts = this.nodes.listDesc;
    gifts.text = attrDesc.join('，');
    gifts.color = isActive ? GIVEN : IDLE;
    const button = this.nodes.btnOper;
    button.visible = isActive || isNext;
    button.label = StrTools.getLocalText(isActive ? Texts.ACTIVE : ACTIVATE);
    button.disabled = isActive;
    // Too few means only grey the button and leave `disabled` false; `_activate` asks `canAct`
    // again and answers with a message if that fails.
    button.gray = !isActive && !canPayBond(bond);
    this.nodes.dot.visible = SysRef.petRelation.canAct(index);
    for (const [i, cost] of costSrc.entries()) {
      const box = this.nodes[`cost${i as 0}`];
      if (!box) continue;
      // Set both ways, so that a cell given another bond doesn't keep showing the costs of the one
      // before.
      box.visible = isNext;
      if (isNext) box.setItem(cost);
    }
    showStep(this, isActive ? 'done' : isNext ? 'next' : 'ahead');
    this.nodes.LabTip.visible = !isActive && !isNext;
  }

  private _activate(): void {
    const { index } = this.dataSource!;
    if (SysRef.petRelation.canAct(index)) SysRef.sendRpcNotice('13.73', { ntype: index });
    else SendMsgTools.messageLocalText(UNREADY);
  }
}
