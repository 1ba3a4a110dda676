import { Box } from '#engine';
import { SysRef } from '#game';
import type { MiniGameTpl } from './MiniGameTpl';
import { lampOf } from './riddleLamps';

interface ShownRiddle {
  readonly tpl: MiniGameTpl;
  /** The one whose turn it is. */
  readonly current: number;
}

/** Its lantern has come to the middle meanwhile. */
const AWAY = 0.28;

/** A lantern of the tree: it burns once its riddle is solved. */
export class RiddleCell extends Box<ShownRiddle> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => this.dataSource && SysRef.miniGame.play(this.dataSource.tpl.id));
  }

  override set dataSource(shown: ShownRiddle) {
    super.dataSource = shown;
    if (!shown) return;
    const { current, tpl } = shown;
    const { lit, off } = lampOf(tpl.type);
    const { lamp } = this.nodes;
    lamp.skin = tpl.id < current ? lit : off;
    lamp.alpha = tpl.id === current ? AWAY : 1;
  }
}
