/*
 * Shows an item's icon with a count, and keeps a register of the cells now on the stage. Setting
 * the dataSource takes the cell off the register under its old item, then enters it under the new
 * one, draws the icon and writes the number. Coming onto or leaving the stage updates the register
 * as well. Through Pool, other code can find the cells of one item and call refreshNum on them.
 */
import type { Label, Picture, Sprite } from '#engine';
import { Box } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { readItemTemplate } from '#src/gamePlay/proxys/logicImpl/readItemTemplate';
import { ItemTips } from '../../tips/ItemTips';

interface Parts {
  readonly num: Label;
  readonly icon?: Picture;
  readonly add?: Sprite;
}

/** How much there is of an item: as many as given, or with 0 what the player has. */
export class ItemNumCell extends Box<ItemEntry> {
  /**
   * Shared by all cells; an id is present only while at least one cell shows it.
   */
  private static readonly _pool = new Map<number, Set<ItemNumCell>>();

  /** Those on the stage, by the item that they show. */
  static get Pool(): ReadonlyMap<number, ReadonlySet<ItemNumCell>> {
    return ItemNumCell._pool;
  }

  protected override onAwake(): void {
    super.onAwake();
    // The item is read at the tap, so a cell that was given new data opens the right one.
    (this.nodes as Parts).add?.on('click', this, () => ItemTips.getMe().openId(this.dataSource.dwBaseId));
  }

  override set dataSource(item: ItemEntry) {
    // Has to run before super takes the new item, because _enlist finds the set by the id in the
    // current dataSource.
    this._enlist(false);
    super.dataSource = item;
    if (!item) return;
    this._enlist(this.onStage);
    const { baseInfo } = readItemTemplate({ ...item });
    const { icon } = this.nodes as Parts;
    // Without a template the skin is emptied, so the previous item's icon does not linger.
    if (icon) icon.skin = (baseInfo && ResUrls.getMe().getFullResUrl('icon', `${baseInfo.icon}.png`)) || '';
    this.refreshNum();
  }

  /** -1 is what the cell was given. */
  refreshNum(value = -1): void {
    const { dwBaseId, dwCount } = this.dataSource;
    // Given 7 it shows 7, and given 0 it shows 0; by default a dwCount of 5 shows 5, and a dwCount
    // of 0 is looked up in the bag.
    const count = value >= 0 ? value : dwCount || MyLogicData.data.bag.getItemCountByBaseId(dwBaseId);
    (this.nodes as Parts).num.text = StrTools.getCurrencyStr(count);
  }

  protected override stageChanged(): void {
    super.stageChanged();
    this._enlist(this.onStage);
  }

  private _enlist(isShown: boolean): void {
    const id = this.dataSource?.dwBaseId;
    // Without data there is no id to file the cell under.
    if (!id) return;
    const cells = ItemNumCell._pool.get(id) ?? new Set();
    if (isShown) cells.add(this);
    else cells.delete(this);
    if (cells.size) ItemNumCell._pool.set(id, cells);
    else ItemNumCell._pool.delete(id);
  }
}
