import { isShown } from '../display/isShown';
import type { Sprite } from '../display/Sprite';
import { inSlices } from '../time/inSlices';
import { TextSprite } from './TextSprite';

/** So many shown texts are drawn in one frame. */
const AT_ONCE = 10;

/** This font has come: measures and draws the texts that waited for it anew, those on top first. The player goes on meanwhile. */
export function refreshTexts(below: Sprite, font: string): void {
  const texts = [...textsBelow(below)].filter((text) => text.writesIn(font));
  inSlices(0, refreshed(texts.reverse()));
}

function* refreshed(texts: readonly TextSprite[]): Generator<undefined, void> {
  let drawn = 0;
  for (const text of texts) {
    if (text.destroyed) continue;
    text.fontChanged();
    // What is hidden is drawn when it shows.
    if (isShown(text) && ++drawn % AT_ONCE === 0) yield;
  }
}

function* textsBelow(below: Sprite): Generator<TextSprite> {
  if (below instanceof TextSprite) yield below;
  for (const list of [below.parts, below.children, below.partsAbove])
    for (const sprite of list) yield* textsBelow(sprite);
}
