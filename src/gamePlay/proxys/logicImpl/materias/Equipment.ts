import type { Int64 } from '#netData';
import type { ItemRecord } from '../ItemRecord';
import { Container } from './Container';

/** What a role wears. */
export class Equipment extends Container {
  /** By place. */
  readonly indexItems: { [index: number]: ItemRecord } = {};

  override put(item: ItemRecord): void {
    super.put(item);
    if (item.equipInfo) this.indexItems[item.equipInfo.index] = item;
  }

  override remove(id: Int64): ItemRecord | null {
    const item = super.remove(id);
    const place = item?.equipInfo?.index ?? -1;
    if (item && this.indexItems[place]?.i64Id === item.i64Id) delete this.indexItems[place];
    return item;
  }
}
