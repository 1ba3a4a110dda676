import { Box } from '#engine';
import { UITools } from '#game';
import type { FarmSeedTpl } from './FarmSeedTpl';

interface SeedChoice {
  readonly tpl: FarmSeedTpl;
  readonly words: string;
  readonly chosen: boolean;
  /** It can't be sown now. */
  readonly setGray: boolean;
}

/** A seed, or a quality, to choose for all plots. */
export class AllSeedCell extends Box<SeedChoice> {
  override set dataSource(choice: SeedChoice) {
    super.dataSource = choice;
    if (!choice) return;
    const { chosen, setGray, tpl, words } = choice;
    this.nodes.icon.resID = tpl.icon;
    UITools.showViewSwitcherByName(this.nodes.boxCtn, tpl.quality - 1);
    this.nodes.labName.text = words;
    this.nodes.chosen.visible = chosen;
    this.gray = setGray;
  }
}
