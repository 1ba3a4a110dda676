import { Box } from '#engine';
import type { FengshenBoxTpl } from './FengshenBoxTpl';

/** A quality of the box, and what it can hold. */
export class BoxPreviewCell extends Box<FengshenBoxTpl> {
  override set dataSource(tpl: FengshenBoxTpl) {
    super.dataSource = tpl;
    if (!tpl) return;
    this.nodes.labName.text = tpl.name;
    this.nodes.rwds.array = [...tpl.rwd];
  }
}
