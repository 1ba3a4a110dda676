/*
 * Shows one entry of the box, its name and whether it was taken, or an empty place.
 */
import type { GridEntry } from '#game';
import { IconBox } from '#game';

/** A place for what the box holds. */
export class LuckBoxCell extends IconBox {
  override set dataSource(item: GridEntry & { readonly got?: boolean }) {
    super.dataSource = item;
    // An empty place comes with id 0 and not as null, so its old name is cleared below.
    if (!item) return;
    const frame = this.nodes._kuang;
    const isEmpty = !item.dwBaseId;
    this.nodes._icon.visible = isEmpty;
    if (isEmpty) this.remove(frame);
    else this.checkRemove(frame);
    this.nodes.got.visible = !!item.got;
    this.nodes.name.text = this._icon?.info?.baseInfo?.name ?? '';
  }
}
