/*
 * Draws one option of a season as a cell of a list. Its data fills the texts and the mark of a
 * used order, while show sets size and highlight; neither does the other's work, so the list calls
 * show when it renders.
 */
import { Box } from '#engine';
import type { SeasonOption } from './seasonOptions';

const WHOLE = 1;
const REST = 0.9;

/** An option of the season: the chosen one is larger. */
export class ThreeRealmsSelectCell extends Box<SeasonOption> {
  override set dataSource(option: SeasonOption) {
    super.dataSource = option;
    // Without an option the nodes keep what they showed before.
    if (!option) return;
    const isUsed = !!option.showOtherBoxInfo?.usedSkills.some(({ skillID }) => skillID === option.takeSeasonParam);
    this.nodes.labName.text = option.name;
    this.nodes.labText.innerHTML = option.innerHTML;
    this.nodes.labLimit.text = option.limitedStr;
    this.nodes.imgUsed.visible = isUsed;
  }

  show(on: boolean): void {
    this.nodes.imgSelect.visible = on;
    this.scaleX = this.scaleY = on ? WHOLE : REST;
    // The chosen cell is raised so that its neighbours don't cover its larger edges.
    this.zOrder = on ? 1 : 0;
  }
}
