/*
 * Lets the player tick qualities of gear and hands all that falls under them to ItemSellPanel. The
 * checkboxes hold the choice: _chosen reads it from them, each click stores it, and afterOpen
 * ticks them again from the store. Counts are taken anew from the bag at each render, which also
 * follows the bag's notices.
 */
import { localStore } from '#engine';
import type { ItemRecord } from '#game';
import { ItemType, isPlainGear, ManagerBase, MyLogicData, UIStage } from '#game';
import { zhuangbeichushouUI } from '#views';
import { ItemSellPanel } from './ItemSellPanel';

/** From white to purple: rarer gear is sold piece by piece. */
const QUALITIES = [0, 1, 2, 3] as const;

/** Sells all plain gear of the qualities that the player has ticked, and remembers these. */
export class ItemSellSetPanel extends ManagerBase<zhuangbeichushouUI> {
  constructor() {
    super(zhuangbeichushouUI);
  }

  protected override initManager(): void {
    this.followOpen({ propsInitBack: this._render, itemCmdUpdateBagItem: this._render });
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    for (const quality of QUALITIES) _ui[`check${quality}`].on('click', this, this._choose);
    _ui.btnSell.on('click', this, () => {
      // Read from the bag at the click, so it doesn't depend on what the last render counted.
      const items = this._chosen.flatMap(sellable);
      this.closeMe();
      ItemSellPanel.getMe().open4Sell(items);
    });
  }

  protected override afterOpen(): void {
    const known = localStore.getJSON(key());
    // With nothing stored, or something that isn't a list, no box is ticked. Unknown entries are
    // passed over: [1, 9] ticks check1 alone.
    const ticked: readonly unknown[] = Array.isArray(known) ? known : [];
    for (const quality of QUALITIES) this._ui[`check${quality}`].selected = ticked.includes(quality);
    this._render();
  }

  private get _chosen(): readonly number[] {
    return QUALITIES.filter((quality) => this._ui[`check${quality}`].selected);
  }

  private _choose(): void {
    localStore.setJSON(key(), this._chosen);
    this._render();
  }

  private _render(): void {
    for (const quality of QUALITIES) this._ui[`labCount${quality}`].text = `${sellable(quality).length}件`;
    // A tick alone isn't enough: at least one ticked quality must have gear to sell.
    this._ui.btnSell.disabled = !this._chosen.some((quality) => sellable(quality).length);
  }
}

/**
 * A function, so that the role is read at each use and every role keeps its own choice.
 */
const key = (): string => `${MyLogicData.roleOnlyId}sellQualities`;

const sellable = (quality: number): ItemRecord[] =>
  Object.values(MyLogicData.data.bag.items).filter(
    (item) =>
      ItemType.isEquip(item) && item.baseInfo.canSold > 0 && item.baseInfo.quality === quality && isPlainGear(item),
  );
