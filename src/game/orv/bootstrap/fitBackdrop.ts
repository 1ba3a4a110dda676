import type { Picture, Sprite } from '#engine';

const WIDTH = 750;
const HEIGHT = 1334;

/** Fills the height of a full-screen view; what is too wide lies outside, on both sides alike. */
export function fitBackdrop(view: Sprite, picture: Picture): void {
  const scale = Math.max(view.height / HEIGHT, view.width / WIDTH);
  picture.width = Math.round(WIDTH * scale);
  picture.height = Math.round(HEIGHT * scale);
  picture.x = Math.round((view.width - picture.width) / 2);
}
