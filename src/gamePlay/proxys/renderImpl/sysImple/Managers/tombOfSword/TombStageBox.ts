/*
 * Draws a stage of the road in one of three states: won, with its stars; next, highlighted; or
 * far, grey and locked. TombOfSwordPanel decides which is next and supplies open, so a click here
 * only passes on. A null stage hides the box.
 */
import { Box } from '#engine';
import type { TombOfSwordTpl } from './TombOfSwordTpl';
import { STAR } from './tombRules';

/** A stage on the road. */
export interface TombStage {
  readonly tpl: TombOfSwordTpl;
  /** Its stars; null before the first victory. */
  readonly bits: number | null;
  readonly isNext: boolean;
  open(): void;
}

export class TombStageBox extends Box<TombStage> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => this.dataSource?.open());
  }

  override set dataSource(stage: TombStage | null) {
    super.dataSource = stage;
    this.visible = stage !== null;
    if (!stage) return;
    const { bits, isNext, tpl } = stage;
    const isFar = bits === null && !isNext;
    this.nodes.bg.visible = !isNext;
    this.nodes.bg.gray = isFar;
    this.nodes.lock.visible = isFar;
    this.nodes.select.visible = isNext;
    const stars = this.nodes.star;
    stars.visible = bits !== null;
    stars.onRender(this, (cell, i) => {
      // Bit i lights star i: bits 5 lights the first and third. The middle star sits 4 lower.
      cell.nodes.star.visible = (((bits ?? 0) >> i) & 1) === 1;
      cell.y = i === 1 ? 4 : 0;
    });
    // The values are only indices; the lit state comes from the bits.
    stars.array = Array.from({ length: STAR }, (_, i) => i);
    this.nodes.name.text = tpl.name;
  }
}
