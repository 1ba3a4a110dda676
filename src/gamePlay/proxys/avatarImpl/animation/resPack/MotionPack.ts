import type { Texture } from '#engine';

/** The pictures of a motion, by direction. They come with their atlas. */
export class MotionPack {
  readonly urls: string[] = [];
  readonly frms: (readonly Texture[])[] = [];
}
