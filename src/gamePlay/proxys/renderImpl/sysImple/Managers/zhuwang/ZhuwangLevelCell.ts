import { Box } from '#engine';

interface Lent {
  readonly name: string;
  readonly level: number;
}

/** A thing that the arena lends, with its level. */
export class ZhuwangLevelCell extends Box<Lent> {
  override set dataSource(lent: Lent) {
    super.dataSource = lent;
    if (!lent) return;
    this.nodes.labName.text = lent.name;
    this.nodes.labLev.text = lent.level ? `${lent.level}级` : '未借';
  }
}
