/*
 * Draws a seed in either of two lists, and tells the two kinds of data apart by the field
 * `seedqua`. An offer opens `SeedPanel` when tapped. A step of the ladder reads the current
 * quality from that panel, so the panel has to set it before it fills its list.
 */
import { Box } from '#engine';
import { ResGetTools, UITools } from '#game';
import type { SeedEntry } from './Farm';
import type { FarmSeedTpl } from './FarmSeedTpl';
import { SeedPanel } from './SeedPanel';

const BETTER = '1124';

/** A seed: among those offered for a plot (then it has a child "con"), or a step of its ladder of qualities. */
export class SeedCell extends Box<SeedEntry | FarmSeedTpl> {
  protected override onAwake(): void {
    super.onAwake();
    if (this.nodes.con) this.on('click', this, this._open);
  }

  override set dataSource(seed: SeedEntry | FarmSeedTpl) {
    super.dataSource = seed;
    if (!seed) return;
    this.nodes.icon.resID = seed.icon;
    if ('seedqua' in seed) this._showOffer(seed);
    else this._showStep(seed);
  }

  private _showOffer({ isAct, isPre, landQua, name, reqQua, seedqua }: SeedEntry): void {
    UITools.showViewSwitcherByName(this.nodes.boxCtn, seedqua - 1);
    this.nodes.labName!.text = name;
    // Grey is a hint here: `_open` doesn't check it, and the panel then tells what is lacking.
    this.gray = reqQua > landQua || (isPre && !isAct);
  }

  private _showStep({ quaName, quality }: FarmSeedTpl): void {
    const panel = SeedPanel.getMe();
    const isCurrent = quality === panel.curQua;
    UITools.showViewSwitcherByName(this.nodes.boxCtn, quality - 1);
    this.nodes.name!.text = quaName;
    this.nodes.chosen!.visible = isCurrent;
    this.gray = false;
    // Plays just on the step reached, and not when the panel is merely opened.
    if (isCurrent && panel.refresh) ResGetTools.playSkEffect(this, BETTER);
  }

  private _open(): void {
    const entry = this.dataSource;
    if (entry && 'seedqua' in entry) SeedPanel.getMe().showMe(entry);
  }
}
