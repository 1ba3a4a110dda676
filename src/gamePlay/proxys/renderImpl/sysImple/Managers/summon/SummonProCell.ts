import { Box, Label } from '#engine';
import { IconGrid } from '#game';
import type { Chance } from './SummonProPanel';

/** Something that a pool gives, with its chance. */
export class SummonProCell extends Box<Chance> {
  override set dataSource(chance: Chance) {
    super.dataSource = chance;
    if (!chance) return;
    const { dwBaseId, dwCount, isSupreme, tpl } = chance;
    this.getChildByName('ctn', IconGrid)!.dataSource = { dwBaseId, dwCount };
    this.getChildByName('labName', Label)!.text = tpl.name;
    this.getChildByName('labOppo', Label)!.text = `${tpl.oppo / 100}%`;
    this.getChildByName('imgSupreme')!.visible = isSupreme;
  }
}
