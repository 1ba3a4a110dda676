import { timer } from '#engine';
import { SendMsgTools } from '#game';

/** Ms within which answers belong to one tap. */
const BURST = 1000;

/** Says what several answers have in common once. */
export class ToldOnce {
  private readonly _last = new Map<number, number>();

  tell(text: number): void {
    const last = this._last.get(text) ?? Number.NEGATIVE_INFINITY;
    if (timer.now - last > BURST) SendMsgTools.messageLocalText(text);
    this._last.set(text, timer.now);
  }
}
