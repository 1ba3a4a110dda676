import { dirname, join } from 'node:path';
import sharp from 'sharp';
import { Cells } from '../maps/cells';
import { ground } from '../maps/ground';
import { tilesOf } from '../maps/tiles';
import type { Sheet } from './Sheet';

/** The small picture of the whole map that shows first. */
const BASE_WIDTH = 432;

/** The pictures of a map in its folder: the whole one, and its tiles. */
export function map(file: string, id: string, text: string): Sheet {
  const cells = Cells.of(text);
  const picture = ground(cells);
  return {
    shown: picture,
    make: async () => {
      const { data, info } = await sharp(Buffer.from(picture), { density: 72 })
        .removeAlpha()
        .raw()
        .toBuffer({ resolveWithObject: true });
      const { width, height, channels } = info;
      const whole = () => sharp(data, { raw: { width, height, channels } });
      const made = { [file]: await whole().resize(BASE_WIDTH).webp({ quality: 70 }).toBuffer() };
      for (const { name, ...part } of tilesOf(id, cells))
        made[join(dirname(file), name)] = await whole().extract(part).webp({ quality: 80 }).toBuffer();
      return made;
    },
  };
}
