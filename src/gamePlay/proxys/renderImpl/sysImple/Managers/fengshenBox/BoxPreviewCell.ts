import { Box, Label, List } from '#engine';
import type { FengshenBoxTpl } from './FengshenBoxTpl';

/** A quality of the box, and what it can hold. */
export class BoxPreviewCell extends Box<FengshenBoxTpl> {
  override set dataSource(tpl: FengshenBoxTpl) {
    super.dataSource = tpl;
    if (!tpl) return;
    this.getChildByName('labName', Label)!.text = tpl.name;
    this.getChildByName('rwds', List)!.array = [...tpl.rwd];
  }
}
