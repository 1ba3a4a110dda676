import potpack from 'potpack';
import sharp from 'sharp';
import { effectFrames } from '#art/index';
import type { AtlasFrame, AtlasSheet } from '#src/engine/load/parseAtlas';
import { beside } from '../pictures/filesOf';
import type { Sheet } from './Sheet';

/** Width and height of a whole frame. */
const SIDE = 512;
/** Free pixels around each. */
const RIM = 1;

/** An effect that plays as single pictures: an atlas of a motion in its folder, such as "effect/215/start/". */
export function frames(file: string, drawing: string, colour: string, folder: string): Sheet {
  const pictures = effectFrames(drawing, colour || undefined);
  return {
    shown: pictures.join(),
    make: async () => {
      const { pixels, frames } = await pack(pictures);
      const sheet: AtlasSheet = { frames, meta: { image: 'A0.webp', scale: 1, folder } };
      return { [file]: pixels, [beside(file, '.json')]: JSON.stringify(sheet) };
    },
  };
}

/** Only what shows of each picture. */
async function pack(pictures: readonly string[]): Promise<{ pixels: Buffer; frames: Record<string, AtlasFrame> }> {
  const cut = await Promise.all(
    pictures.map(async (picture) => {
      const whole = await sharp(Buffer.from(picture)).png({ compressionLevel: 1 }).toBuffer();
      const { data, info } = await sharp(whole)
        .trim({ background: '#0000', threshold: 0 })
        .png({ compressionLevel: 1 })
        .toBuffer({ resolveWithObject: true });
      const left = -(info.trimOffsetLeft ?? 0);
      const top = -(info.trimOffsetTop ?? 0);
      return { input: data, left, top, x: 0, y: 0, w: info.width + 2 * RIM, h: info.height + 2 * RIM };
    }),
  );
  const { w: width, h: height } = potpack([...cut]);
  const frames = Object.fromEntries(
    cut.map(({ left, top, x, y, w, h }, i) => {
      const size = { w: w - 2 * RIM, h: h - 2 * RIM };
      const frame: AtlasFrame = {
        frame: { x: x + RIM, y: y + RIM, ...size },
        spriteSourceSize: { x: left, y: top, ...size },
        sourceSize: { w: SIDE, h: SIDE },
      };
      return [`${i}.png`, frame];
    }),
  );
  const ground = sharp({ create: { width, height, channels: 4, background: '#0000' } });
  const parts = cut.map(({ input, x, y }) => ({ input, left: x + RIM, top: y + RIM }));
  return { pixels: await ground.composite(parts).webp({ quality: 85 }).toBuffer(), frames };
}
