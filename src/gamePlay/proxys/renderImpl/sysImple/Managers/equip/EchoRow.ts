import { Box } from '#engine';
import { formatHTML } from '#src/game/orv/render/sysTools/utils/braceMarkup';
import type { EchoLine } from './EquipMarkDetails';

/** An entry: its points, and what the level gives that they reach. */
export class EchoRow extends Box<EchoLine> {
  override set dataSource(line: EchoLine) {
    super.dataSource = line;
    if (!line) return;
    const { tpl, value } = line;
    const isActive = value >= tpl.condition;
    this.nodes.labName.text = `${tpl.name} ${tpl.lev}级`;
    this.nodes.labPoints.text = `${value ? `${value}/` : ''}${tpl.condition}点`;
    this.nodes.labDesc.innerHTML = formatHTML(tpl.desc, isActive ? '#242424' : '#5A5A5A', 20);
    this.nodes.active.visible = isActive;
  }
}
