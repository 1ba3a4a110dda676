import potpack from 'potpack';
import type { Sharp } from 'sharp';
import sharp from 'sharp';
import type { AtlasFrame } from '#src/engine/load/parseAtlas';

interface Packed {
  /** All of them, for the caller to write. */
  readonly sheet: Sharp;
  /** Where each lies, in the order given. */
  readonly frames: readonly AtlasFrame[];
}

/** Puts pictures onto one sheet, without their transparent borders, and with `rim` free pixels around each. */
export async function packPictures(pictures: readonly Buffer[], rim: number): Promise<Packed> {
  const boxes = await Promise.all(
    pictures.map(async (picture) => {
      const { width: wide, height: high } = await sharp(picture).metadata();
      const { data: input, info } = await sharp(picture)
        .trim({ background: '#0000', threshold: 0 })
        .png({ compressionLevel: 1 })
        .toBuffer({ resolveWithObject: true });
      const cut = { x: -(info.trimOffsetLeft ?? 0), y: -(info.trimOffsetTop ?? 0), w: info.width, h: info.height };
      return { input, cut, whole: { w: wide, h: high }, x: 0, y: 0, w: cut.w + 2 * rim, h: cut.h + 2 * rim };
    }),
  );
  // It sorts what it is given.
  const { w: width, h: height } = potpack([...boxes]);
  const sheet = sharp({ create: { width, height, channels: 4, background: '#0000' } });
  return {
    sheet: sheet.composite(boxes.map(({ input, x, y }) => ({ input, left: x + rim, top: y + rim }))),
    frames: boxes.map(({ cut, whole, x, y }) => ({
      frame: { x: x + rim, y: y + rim, w: cut.w, h: cut.h },
      spriteSourceSize: cut,
      sourceSize: whole,
    })),
  };
}
