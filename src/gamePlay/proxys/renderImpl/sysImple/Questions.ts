import type { View } from '#engine';
import { pointer, timer } from '#engine';
import type { Sends } from '#src/game/orv/netconnection/business/Commands';
import { single } from '#src/kelto/framework/single';
import type { ManagerBase } from './ManagerBase';
import { Panels } from './Panels';

/** Ms in which a tap may close the window that it was made in, such as a menu. */
const TAP = 100;

interface Question {
  readonly time: number;
  /** The panel that was tapped for it; null when nobody tapped. */
  readonly from: View | null;
}

/** What the server was last asked, and from where. Answers can come after the player has gone elsewhere. */
export class Questions {
  private readonly _last = new Map<string, Question>();

  ask(cmd: string): void {
    this._last.set(cmd, { time: timer.now, from: tappedPanel() });
  }

  isWanted(cmd: string, view: View | null): boolean {
    const question = this._last.get(cmd);
    if (!question) return true;
    const { from, time } = question;
    return ![view, from].some((one) => one && isClosedSince(one, from ? time + TAP : time));
  }
}

/**
 * Whether the player still wants to see the answer to this request: not when they have closed the panel in which they asked, or the
 * one that the answer opens. For answers only: what the server tells by itself opens whatever was closed before.
 */
export const isWanted = (cmd: keyof Sends, panel: ManagerBase | null = null): boolean =>
  single(Questions).isWanted(cmd, panel?.uiLoader?.view ?? null);

function isClosedSince(view: View, time: number): boolean {
  const { closed, opened } = single(Panels);
  return !opened.has(view) && (closed.get(view)?.at ?? 0) > time;
}

function tappedPanel(): View | null {
  const { opened } = single(Panels);
  for (let sprite = pointer.tapped; sprite; sprite = sprite.parent)
    if (opened.has(sprite as View)) return sprite as View;
  return null;
}
