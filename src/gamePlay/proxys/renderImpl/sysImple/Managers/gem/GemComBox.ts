import { Box } from '#engine';
import type { GemAttrTpl } from '#game';

/** Gems of a level that a synthesis gives, whatever their kind. */
export interface GemRow {
  readonly name: string;
  readonly type: number;
  readonly lev: number;
  readonly totalCount: number;
  readonly kinds: readonly GemAttrTpl[];
}

/** One of the kinds that they can become. */
export interface GemChoice {
  readonly tpl: GemAttrTpl;
  readonly row: GemRow;
  readonly maxCount: number;
  readonly cnt: number;
}

interface Line {
  readonly row: GemRow;
  /** How many are still to be chosen. */
  readonly left: number;
  readonly choices: readonly GemChoice[];
}

/** What a synthesis gives of one level: the player chooses the kinds. */
export class GemComBox extends Box<Line> {
  override set dataSource(line: Line) {
    super.dataSource = line;
    if (!line) return;
    const { choices, left, row } = line;
    this.nodes.labName.text = `[${row.name}]*${row.totalCount}`;
    this.nodes.labLeft.text = left ? `还可选${left}枚` : '已选好';
    for (const i of [0, 1, 2] as const) {
      const cell = this.nodes[`choice${i}`];
      cell.visible = i < choices.length;
      if (choices[i]) cell.dataSource = choices[i];
    }
  }
}
