import sharp from 'sharp';

/** More of a picture has its one colour only where a game shows nothing, or a line that it still loads. */
const MOST = 0.95;

export interface Region {
  readonly left: number;
  readonly top: number;
  readonly width: number;
  readonly height: number;
}

/** Whether a picture, or a part of it, is nearly all one colour. */
export async function isPlain(picture: Buffer, part?: Region): Promise<boolean> {
  const whole = sharp(picture).removeAlpha();
  const pixels = await (part ? whole.extract(part) : whole).raw().toBuffer();
  const counts = new Uint32Array(4096);
  // Shades that differ by less than a sixteenth count as one.
  for (let i = 0; i < pixels.length; i += 3)
    counts[((pixels[i] >> 4) << 8) | ((pixels[i + 1] >> 4) << 4) | (pixels[i + 2] >> 4)]++;
  return Math.max(...counts) > (MOST * pixels.length) / 3;
}
