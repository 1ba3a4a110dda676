import type { RichText, Sprite } from '#engine';
import { Tween } from '#engine';
import { TickHtml } from '#game';

/** Ms until it grows. */
const REST = 400;
/** Ms for which it does. */
const GROWTH = 100;

/** Somebody appears on the way, then says something, letter by letter. */
export function speakUp(content: Sprite, words: RichText, markup: string): void {
  const pen = words.getComponent(TickHtml) ?? words.addComponent(TickHtml);
  pen.clear();
  words.innerHTML = '';
  content.scaleX = content.scaleY = 0;
  const complete = (): void => pen.tickHtml(markup);
  Tween.to(content, { scaleX: 1, scaleY: 1 }, GROWTH, { delay: REST, coverBefore: true, complete });
}
