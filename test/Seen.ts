import type { Label, Sprite, View } from '#engine';
import { Button, List, Picture, TextSprite } from '#engine';

/** Quiet dots only invite, often once while the client runs. */
const DOT = /\/red-dot\.png$/;
/** Clocks go on. */
const CLOCK = /\d+:\d\d(:\d\d)?|\d+ ?(?=分|秒)/g;

/** What somebody reads on a view, by the names of its nodes: texts, lengths of lists, red dots, and what rests. */
export type Seen = ReadonlyMap<string, readonly string[]>;

export function seenOn(...views: readonly View[]): Seen {
  const seen = new Map<string, string[]>();
  for (const view of views) look(view, view.name, seen);
  return seen;
}

function look(sprite: Sprite, name: string, seen: Map<string, string[]>): void {
  const words = wordsOf(sprite).replace(CLOCK, '#').replace(/\s+/g, ' ');
  if (words) seen.set(name, [...(seen.get(name) ?? []), words]);
  for (const part of [...sprite.parts, ...sprite.children, ...sprite.partsAbove])
    if (part.visible && part.alpha > 0) look(part, nameOf(part) || name, seen);
}

/** Tabs keep their numbers when others come between them. */
const nameOf = ({ name, ui }: Sprite): string => (ui?.var || name).replace(/^item\d+$/, 'item');

function wordsOf(sprite: Sprite): string {
  if (sprite instanceof List) return `${sprite.array.length} entries`;
  if (sprite instanceof Button) return sprite.disabled ? 'disabled' : '';
  // All kinds of texts have one.
  if (sprite instanceof TextSprite) return (sprite as Label).text ?? '';
  return sprite instanceof Picture && DOT.test(sprite.skin) ? 'red dot' : '';
}

/** A line for each node that shows something else. */
export function differences(running: Seen, fresh: Seen): string[] {
  return [...new Set([...running.keys(), ...fresh.keys()])].flatMap((node) => {
    const old = running.get(node) ?? [];
    const now = fresh.get(node) ?? [];
    const gone = beyond(old, now);
    const come = beyond(now, old);
    return gone.length + come.length ? [`${node}: running ${tell(gone)}, fresh ${tell(come)}`] : [];
  });
}

/** What the first has beyond the second. */
function beyond(some: readonly string[], others: readonly string[]): string[] {
  const rest = [...others];
  return some.filter((one) => {
    const at = rest.indexOf(one);
    if (at >= 0) rest.splice(at, 1);
    return at < 0;
  });
}

const MOST = 4;
const tell = (words: readonly string[]): string =>
  words.length
    ? words
        .slice(0, MOST)
        .map((one) => `"${one}"`)
        .join(' ') + (words.length > MOST ? ` and ${words.length - MOST} more` : '')
    : 'nothing';
