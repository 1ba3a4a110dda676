import { Box, Label, List } from '#engine';
import { FoeCell, foesOf, StrTools } from '#game';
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

const STAGE = 702; // 第&0&关

/** A stage on the board: who is wanted there. */
export class GemStageBox extends Box<StageEntry> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => this.dataSource?.open());
  }

  override set dataSource(entry: StageEntry | null) {
    super.dataSource = entry;
    this.visible = entry !== null;
    if (!entry) return;
    const { bits, isFar, selected, tpl } = entry;
    this.getChildByName('bg')!.gray = isFar;
    this.getChildByName('selected')!.visible = selected;
    this.getChildByName('locked')!.visible = isFar;
    this.getChildByName('name', Label)!.text = StrTools.getLocalText(STAGE, [tpl.pass]);
    const face = this.getChildByName('face', FoeCell)!;
    face.dataSource = { tpl: foesOf(tpl.insID).first };
    face.gray = isFar;
    const stars = this.getChildByName('star', List)!;
    stars.onRender(this, (cell, i) => {
      cell.getChildByName('star')!.visible = (((bits ?? 0) >> i) & 1) === 1;
    });
    stars.array = Array.from({ length: MOST }, (_, i) => i);
  }
}
