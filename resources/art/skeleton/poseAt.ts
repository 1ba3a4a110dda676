/*
 * Blends linearly between the two keys around a frame; keys must not be empty and must rise by at.
 */
import type { Key } from './assemble';

const resting = { turn: 0, x: 0, y: 0, wide: 1, high: 1, opacity: 1 };

/** Where a bone is at a frame, between the keys around it. */
export function poseAt(keys: readonly Key[], frame: number): typeof resting {
  // Before the first key, last and next are both that key, so way is 0 and nothing is divided by
  // zero.
  const last = keys.findLast(({ at }) => at <= frame) ?? keys[0]!;
  const next = keys.find(({ at }) => at > frame) ?? last;
  const way = next === last ? 0 : (frame - last.at) / (next.at - last.at);
  // An omitted field returns to rest rather than keeping the earlier key's value.
  const [from, to] = [last, next].map((key) => ({ ...resting, ...key }));
  const between = (field: keyof typeof resting): number =>
    Math.round((from![field] + (to![field] - from![field]) * way) * 1000) / 1000;
  return {
    turn: between('turn'),
    x: between('x'),
    y: between('y'),
    wide: between('wide'),
    high: between('high'),
    opacity: between('opacity'),
  };
}
