/*
 * Fills a row with the icon, name and description of a status, and grows to fit the text.
 */
import { Box } from '#engine';
import type { StatusTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/StatusTpl';
import { onInk } from '../tips/tipHead';

/** What a skill does to a fighter; as high as its text. */
export class BuffUI extends Box<StatusTpl> {
  override set dataSource(status: StatusTpl) {
    super.dataSource = status;
    this.nodes.icon.resID = status.icon && `${status.icon}.png`;
    this.nodes.name.text = status.name;
    const desc = this.nodes.desc;
    desc.innerHTML = onInk(status.desc2 || status.desc, 20);
    // Measured once the text is set: desc.y 30 and a text of 40 give 74, while short ones keep 56.
    this.height = Math.max(56, desc.y + desc.textHeight + 4);
  }

  setData(status: StatusTpl): void {
    this.dataSource = status;
  }
}
