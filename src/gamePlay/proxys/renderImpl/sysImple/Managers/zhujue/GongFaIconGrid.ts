import { Box } from '#engine';
import { GongFaUpLv } from './GongFaUpLv';
import type { GongFaEntry } from './Techniques';

/** A technique in its tier. A tap leads to its next level. */
export class GongFaIconGrid extends Box<GongFaEntry> {
  override get dataSource(): GongFaEntry | null {
    return super.dataSource;
  }
  override set dataSource(entry: GongFaEntry | null) {
    super.dataSource = entry;
    if (!entry) return;
    const { isOpen, maxLev, red, tpl } = entry;
    this.nodes.imgTip.visible = red;
    this.nodes.ctn.resID = `${tpl.icon}.png`;
    this.nodes.name.text = tpl.name;
    // What opens its tier stands there until then.
    this.nodes.level.text = isOpen ? `${tpl.lev}/${maxLev}` : '';
  }

  override onTap(): void {
    if (this.dataSource) GongFaUpLv.getMe().showMe(this.dataSource.tpl.id);
  }
}
