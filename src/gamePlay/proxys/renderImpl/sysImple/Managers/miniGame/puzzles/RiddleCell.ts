import { Box } from '#engine';
import { SysRef } from '#game';
import type { MiniGameTpl } from './MiniGameTpl';

interface ShownRiddle {
  readonly tpl: MiniGameTpl;
  /** The one whose turn it is. */
  readonly current: number;
}

/** A lantern: lit once its riddle is solved. */
export class RiddleCell extends Box<ShownRiddle> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => this.dataSource && SysRef.miniGame.play(this.dataSource.tpl.id));
  }

  override set dataSource(shown: ShownRiddle) {
    super.dataSource = shown;
    if (!shown) return;
    const { current, tpl } = shown;
    this.nodes.lit.visible = tpl.id < current;
    this.nodes.now.visible = tpl.id === current;
    this.nodes.labNo.text = `${tpl.passId}`;
    this.alpha = tpl.id > current ? 0.85 : 1;
  }
}
