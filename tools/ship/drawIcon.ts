import sharp from 'sharp';
import { story } from '#art/index';

const SIZE = 192;
/** Where the bell bursts, above the boat. */
const PLACE = { left: 0, top: 300, width: 750, height: 750 };

/** What the game looks like among others, as a PNG file. */
export function drawIcon(): Promise<Buffer> {
  return sharp(Buffer.from(story('night-2')))
    .extract(PLACE)
    .resize(SIZE)
    .png({ palette: true })
    .toBuffer();
}
