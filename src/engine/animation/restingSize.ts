/*
 * Measures a figure from its file alone, without building a rig. Bones are laid into their
 * parents' space first, then the picture that a slot shows is placed on its bone and its bounds
 * widen the result. Sizes come from the atlases.
 */
import type { SkeletonFile, Turned } from './skeletonFile';

/** a, b, c, d, x and y. */
type Matrix = readonly [number, number, number, number, number, number];

const DEGREE = Math.PI / 180;

/**
 * Lays a transform into its parent's space. A lone skX turns without skewing, since skY follows
 * it.
 */
function within(
  [a, b, c, d, x, y]: Matrix,
  { x: left = 0, y: top = 0, skX = 0, skY = skX, scX = 1, scY = 1 }: Turned,
): Matrix {
  const e = scX * Math.cos(skY * DEGREE);
  const f = scX * Math.sin(skY * DEGREE);
  const g = -scY * Math.sin(skX * DEGREE);
  const h = scY * Math.cos(skX * DEGREE);
  return [a * e + c * f, b * e + d * f, a * g + c * h, b * g + d * h, a * left + c * top + x, b * left + d * top + y];
}

/** From the point that a figure stands on: how far it reaches to both sides and up, in the pose that it is drawn in. */
export function restingSize({ armature: [figure], textureAtlas = [] }: SkeletonFile): {
  readonly left: number;
  readonly right: number;
  readonly high: number;
} {
  const pictures = new Map(
    textureAtlas.flatMap(({ scale = 1, SubTexture = [] }) =>
      SubTexture.map(({ name, width, height, frameWidth = width, frameHeight = height }) => [
        name,
        [frameWidth / scale / 2, frameHeight / scale / 2] as const,
      ]),
    ),
  );
  const bones = new Map<string, Matrix>();
  // A parent must come before its children, or they are placed as if they had none.
  for (const { name, parent = '', transform = {} } of figure.bone ?? [])
    bones.set(name, within(bones.get(parent) ?? [1, 0, 0, 1, 0, 0], transform));
  const slots = new Map((figure.slot ?? []).map((slot) => [slot.name, slot]));
  // Starting from 0 keeps the standing point inside the bounds; a figure without art gives three
  // zeros.
  let left = 0;
  let right = 0;
  let high = 0;
  for (const { name, display = [] } of figure.skin?.[0]?.slot ?? []) {
    const { displayIndex = 0, parent = '' } = slots.get(name) ?? {};
    const shown = display[displayIndex];
    const bone = bones.get(parent);
    const half = shown && pictures.get(shown.path ?? shown.name);
    if (!bone || !half) continue;
    const [a, b, c, d, x, y] = within(bone, shown.transform ?? {});
    // Absolute values keep a mirrored picture from counting as negative.
    const wide = Math.abs(a * half[0]) + Math.abs(c * half[1]);
    left = Math.min(left, x - wide);
    right = Math.max(right, x + wide);
    high = Math.max(high, Math.abs(b * half[0]) + Math.abs(d * half[1]) - y);
  }
  return { left, right, high };
}
