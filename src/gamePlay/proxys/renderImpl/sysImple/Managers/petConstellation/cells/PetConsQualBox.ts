/*
 * Shows the constellations of one quality under a title and fits its own height to them, so groups
 * of different sizes can stand in one list.
 */
import { Box } from '#engine';
import { QualityType } from '#game';
import type { Constellation } from '../consTypes';

const FOOT = 10;

/** The constellations of one quality. */
export class PetConsQualBox extends Box<{ readonly quality: number; readonly tpls: readonly Constellation[] }> {
  override set dataSource(group: { readonly quality: number; readonly tpls: readonly Constellation[] } | null) {
    super.dataSource = group;
    if (!group) return;
    const title = this.nodes.boxXingXiuName;
    title.text = `${QualityType.getName(group.quality)}星宿`;
    const list = this.nodes.listXingXiuOne;
    list.array = group.tpls;
    const rows = Math.ceil(group.tpls.length / list.repeatX);
    // Seven entries at three a row make 3 rows, less the gap below the last one.
    list.height = rows * list.cellHeight - list.cellHeightSpace;
    this.height = list.y + list.height + FOOT;
  }
}
