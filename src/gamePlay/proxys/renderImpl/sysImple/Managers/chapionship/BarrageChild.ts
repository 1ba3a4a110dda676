import { BarrageManager } from '#game';
import type { stBulletChat } from '#netData';

const MOST = 15;

/** What the server's players say about their championship. */
export class BarrageChild extends BarrageManager {
  /** What was said before: it rolls whenever the layer shows and nothing else is left. */
  lines: readonly stBulletChat[] = [];

  override checkBarrageRoll(): void {
    if (this.rolling < MOST) super.checkBarrageRoll();
  }

  protected override afterOpen(): void {
    super.afterOpen();
    if (this.isIdle) this.recall(this.lines);
  }
}
