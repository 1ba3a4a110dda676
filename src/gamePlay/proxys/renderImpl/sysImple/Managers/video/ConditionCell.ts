import { Box } from '#engine';

interface Condition {
  /** "0" for all, "50" or "10_20". */
  readonly con: string;
  readonly desc: string;
  readonly isLast: boolean;
}

/** One of the conditions that stored battles can be chosen by. */
export class ConditionCell extends Box<Condition> {
  override set dataSource(condition: Condition) {
    super.dataSource = condition;
    this.nodes.labDesc.text = condition.desc;
    this.nodes.line.visible = !condition.isLast;
  }
}
