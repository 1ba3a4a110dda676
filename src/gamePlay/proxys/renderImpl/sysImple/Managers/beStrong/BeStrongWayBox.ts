import { Box, Label, List } from '#engine';
import type { BeStrongTpl } from './BeStrongTpl';
import type { BeStrongWay } from './BeStrongWay';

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
    this.getChildByName('labName', Label)!.text = of.tpl.typeName;
    this.getChildByName('labDesc', Label)!.text = of.tpl.typeText;
    this.getChildByName('labWord', Label)!.text = of.word;
    this.getChildByName('listWay', List<BeStrongWay>)!.array = of.ways;
  }
}
