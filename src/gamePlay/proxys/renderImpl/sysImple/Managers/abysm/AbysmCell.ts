import { Box } from '#engine';
import type { AbysmTpl } from './AbysmTpl';

/** A stage at the side of the corridor. */
export interface ShownStage {
  readonly tpl: AbysmTpl;
  readonly clear: boolean;
  /** It can be fought now. */
  readonly cur: boolean;
  /** The player fought here last. */
  readonly isHere: boolean;
  open(): void;
}

export class AbysmCell extends Box<ShownStage> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => {
      const stage = this.dataSource;
      if (stage && !stage.clear) stage.open();
    });
  }

  override set dataSource(stage: ShownStage | null) {
    super.dataSource = stage;
    this.visible = stage !== null;
    if (!stage) return;
    const { clear, cur, isHere, tpl } = stage;
    this.nodes.sign.visible = !clear && cur;
    this.nodes.dark.visible = !clear && !cur;
    this.nodes.effect.visible = clear;
    this.nodes.arrow.visible = cur;
    this.nodes.roleEffect.visible = isHere;
    // Far ones stand small: only whom one can fight has a name, which keeps its size.
    const name = this.nodes.labName;
    name.text = cur ? tpl.name : '';
    name.scaleX = name.scaleY = 1 / this.scaleX;
  }
}
