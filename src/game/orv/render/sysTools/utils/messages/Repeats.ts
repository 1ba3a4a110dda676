import { timer } from '#engine';
import type { Message } from './FloatingMessages';

/** Ms in which the same is no news: held buttons do it many times a second. */
const MOMENT = 500;

interface Told<M extends Message> {
  readonly item: M;
  /** What it adds up, if anything. */
  readonly sum: number;
}

/** What was told a moment ago: said again, it needs no further message. */
export class Repeats<M extends Message> {
  private readonly _told = new Map<string, Told<M> & { readonly at: number; readonly text: string }>();

  find(key: string): Told<M> | null {
    const told = this._told.get(key);
    // By now it may say something else.
    return told && timer.now - told.at < MOMENT && told.item.shownText === told.text ? told : null;
  }

  keep(key: string, told: Told<M>): void {
    for (const [other, { at }] of this._told) if (timer.now - at >= MOMENT) this._told.delete(other);
    this._told.set(key, { ...told, at: timer.now, text: told.item.shownText });
  }

  clear(): void {
    this._told.clear();
  }
}
