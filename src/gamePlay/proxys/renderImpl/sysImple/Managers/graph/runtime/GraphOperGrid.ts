/*
 * Adds a name, a line of attributes and a button to the plain list entry, whose own setter fills
 * in the icon, level and tick first.
 */
import { AttrType } from '#game';
import type { Inscription } from '../Inscription';
import { GraphOperPanel } from '../tip/GraphOperPanel';
import { GraphBagGrid } from './GraphBagGrid';

/** An inscription that can be put into a cell, with what it gives. */
export class GraphOperGrid extends GraphBagGrid {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnSet.on('click', this, () => GraphOperPanel.getMe().reqSet(this.dataSource.onlyId));
  }

  override set dataSource(info: Inscription) {
    super.dataSource = info;
    // Checked again, because the return in the inherited setter ends only that setter.
    if (!info) return;
    this.nodes.labName.text = info.baseInfo.name;
    this.nodes.labAttr.text = info.tpl.attrArr
      .map(({ type, value }) => `${AttrType.toName(type, false)}+${AttrType.toStr(type, value)}`)
      .join('　');
  }
}
