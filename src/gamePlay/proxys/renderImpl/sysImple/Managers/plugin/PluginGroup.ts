import { Box } from '#engine';
import { StrTools } from '#game';
import type { PluginTpl } from './PluginTpl';

/** The name of the first group; the others follow. */
const NAMES = 62230000;

interface Group {
  readonly tpl: readonly PluginTpl[];
  readonly type: number;
}

/** All that the assistant does in one field, under its name. */
export class PluginGroup extends Box<Group> {
  override set dataSource(group: Group) {
    super.dataSource = group;
    const rows = this.nodes.rows;
    this.nodes.title.text = StrTools.getLocalText(NAMES + group.type);
    // As high as its rows.
    rows.height = Number.NaN;
    rows.array = group.tpl;
    this.height = rows.y + rows.height;
  }
}
