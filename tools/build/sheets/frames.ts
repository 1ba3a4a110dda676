import sharp from 'sharp';
import { effectFrames } from '#art/index';
import type { AtlasSheet } from '#src/engine/load/parseAtlas';
import { beside } from '../pictures/filesOf';
import { packPictures } from './packPictures';
import type { Sheet } from './Sheet';

/** Free pixels around each frame. */
const RIM = 1;

/** An effect that plays as single pictures: an atlas of a motion in its folder, such as "effect/215/start/". */
export function frames(file: string, drawing: string, colour: string, folder: string): Sheet {
  const pictures = effectFrames(drawing, colour || undefined);
  return {
    shown: pictures.join(),
    make: async () => {
      const drawn = pictures.map((picture) => sharp(Buffer.from(picture)).png({ compressionLevel: 1 }).toBuffer());
      const { sheet: pixels, frames } = await packPictures(await Promise.all(drawn), RIM);
      const sheet: AtlasSheet = {
        frames: Object.fromEntries(frames.map((frame, i) => [`${i}.png`, frame])),
        meta: { image: 'A0.webp', scale: 1, folder },
      };
      return { [file]: await pixels.webp({ quality: 85 }).toBuffer(), [beside(file, '.json')]: JSON.stringify(sheet) };
    },
  };
}
