/*
 * Fills one card of advice from a template row, its word and the ways that help; an empty
 * assignment is passed on and leaves the nodes as they were.
 */
import { Box } from '#engine';
import type { BeStrongTpl } from './BeStrongTpl';

interface Ways {
  readonly tpl: BeStrongTpl;
  readonly ways: readonly BeStrongTpl[];
  readonly word: string;
}

/** Something that players lack, and the ways to it. */
export class BeStrongWayBox extends Box<Ways> {
  override set dataSource(of: Ways) {
    super.dataSource = of;
    if (!of) return;
    this.nodes.labName.text = of.tpl.typeName;
    this.nodes.labDesc.text = of.tpl.typeText;
    this.nodes.labWord.text = of.word;
    this.nodes.listWay.array = of.ways;
  }
}
