import { Box, Label, List } from '#engine';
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
    this.getChildByName('bg')!.visible = !isNext;
    this.getChildByName('bg')!.gray = isFar;
    this.getChildByName('lock')!.visible = isFar;
    this.getChildByName('select')!.visible = isNext;
    const stars = this.getChildByName('star', List)!;
    stars.visible = bits !== null;
    stars.onRender(this, (cell, i) => {
      cell.getChildByName('star')!.visible = (((bits ?? 0) >> i) & 1) === 1;
      cell.y = i === 1 ? 4 : 0;
    });
    stars.array = Array.from({ length: STAR }, (_, i) => i);
    this.getChildByName('name', Label)!.text = tpl.name;
  }
}
