/*
 * Draws one stage of the board from a StageEntry. The board assigns dataSource, the setter
 * repaints each node from it, and a click goes back through the entry's open().
 */
import { Box } from '#engine';
import { foesOf, StrTools, Texts } from '#game';
import { MOST } from './gemRules';
import type { BoardStage } from './StageBoard';

export interface StageEntry {
  readonly tpl: BoardStage;
  /** Its stars; null before the first victory. */
  readonly bits: number | null;
  readonly isFar: boolean;
  readonly selected: boolean;
  open(): void;
}

/** A stage on the board: who is wanted there. */
export class GemStageBox extends Box<StageEntry> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => this.dataSource?.open());
  }

  /**
   * Null hides the box, which is how a chapter with fewer stages than boxes leaves the rest blank;
   * nothing else is repainted then.
   */
  override set dataSource(entry: StageEntry | null) {
    super.dataSource = entry;
    this.visible = entry !== null;
    if (!entry) return;
    const { bits, isFar, selected, tpl } = entry;
    this.nodes.bg.gray = isFar;
    this.nodes.selected.visible = selected;
    this.nodes.locked.visible = isFar;
    this.nodes.name.text = StrTools.getLocalText(Texts.STAGE, [tpl.pass]);
    const face = this.nodes.face;
    face.dataSource = { tpl: foesOf(tpl.insID).first };
    face.gray = isFar;
    const stars = this.nodes.star;
    // Cell i shows bit i, so bits 5 (binary 101) lights the first and third stars. Null counts as
    // 0.
    stars.onRender(this, (cell, i) => {
      cell.nodes.star.visible = (((bits ?? 0) >> i) & 1) === 1;
    });
    stars.array = Array.from({ length: MOST }, (_, i) => i);
  }
}
