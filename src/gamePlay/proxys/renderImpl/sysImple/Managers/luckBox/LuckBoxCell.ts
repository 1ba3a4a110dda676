import { Label } from '#engine';
import type { GridEntry } from '#game';
import { IconBox } from '#game';

/** A place for what the box holds. */
export class LuckBoxCell extends IconBox {
  override set dataSource(item: GridEntry & { readonly got?: boolean }) {
    super.dataSource = item;
    if (!item) return;
    const frame = this.getChildByName('_kuang')!;
    const isEmpty = !item.dwBaseId;
    this.getChildByName('_icon')!.visible = isEmpty;
    if (isEmpty) this.remove(frame);
    else this.checkRemove(frame);
    this.getChildByName('got')!.visible = !!item.got;
    this.getChildByName('name', Label)!.text = this._icon?.info?.baseInfo?.name ?? '';
  }
}
