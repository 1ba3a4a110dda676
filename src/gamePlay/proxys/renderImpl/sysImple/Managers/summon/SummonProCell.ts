/*
 * Fills one list cell from a Chance: the item with its count, its name, the supreme mark and the
 * odds, where an oppo of 250 reads as 2.5%.
 */
import { Box } from '#engine';
import type { Chance } from './SummonProPanel';

/** Something that a pool gives, with its chance. */
export class SummonProCell extends Box<Chance> {
  override set dataSource(chance: Chance) {
    super.dataSource = chance;
    if (!chance) return;
    const { dwBaseId, dwCount, isSupreme, tpl } = chance;
    this.nodes.ctn.dataSource = { dwBaseId, dwCount };
    this.nodes.labName.text = tpl.name;
    this.nodes.labOppo.text = `${tpl.oppo / 100}%`;
    this.nodes.imgSupreme.visible = isSupreme;
  }
}
