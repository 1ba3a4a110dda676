/*
 * Shows one trade as two sides, the pieces given and the pieces gained, each with its pet, the
 * amount per trade and the number already held. Assigning a trade fills both sides and sets the
 * button, which hands the cell's current trade to PetChange.
 */
import { Box } from '#engine';
import { QueryTools, SysRef } from '#game';
import type { PetTrade } from './PetChange';
import { PetChange } from './PetChange';

/** A pet's pieces, those of another one for which they go, and how many there are of both. */
export class PetChangeCell extends Box<PetTrade> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnChange.on('click', this, () => PetChange.getMe().open(this.dataSource!));
  }

  override get dataSource(): PetTrade | null {
    return super.dataSource;
  }
  override set dataSource(trade: PetTrade | null) {
    super.dataSource = trade;
    if (!trade) return;
    const { cost, costCount, count, id } = trade.tpl;
    this._show('l', cost, costCount);
    this._show('r', id, count);
    // Exactly the cost is enough: at a cost of 10, holding 10 enables the button and 9 disables
    // it.
    this.nodes.btnChange.disabled = QueryTools.getItemCountByID(cost) < costCount;
  }

  private _show(side: 'l' | 'r', piece: number, count: number): void {
    this.nodes[`${side}Pet`].dataSource = SysRef.pet.getPetById(piece);
    this.nodes[`${side}Count`].text = `×${count}`;
    this.nodes[`${side}Have`].text = `已有 ${QueryTools.getItemCountByID(piece)}`;
  }
}
