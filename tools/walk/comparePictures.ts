import sharp from 'sharp';

interface Picture {
  readonly data: Buffer;
  readonly width: number;
  readonly height: number;
}

/** How far a colour may lie outside of those around the same place of the other picture, of 255. */
const SLACK = 8;
/** At edges it may lie further, by this share of their contrast. */
const EDGE = 1 / 3;
/** So many pixels alone are nothing that players would see. */
const FEW = 20;

/** What is in one picture and not in the other, as a fault; edges may be smoothed in another way. */
export async function comparePictures(one: Buffer, other: Buffer): Promise<string[]> {
  const [a, b] = await Promise.all([read(one), read(other)]);
  if (a.width !== b.width || a.height !== b.height) return ['another size'];
  const places = [...strangers(a, b), ...strangers(b, a)];
  if (places.length <= FEW) return [];
  const ends = (axis: 0 | 1): string => {
    const all = places.map((place) => place[axis]).sort((x, y) => x - y);
    return `${all[0]} to ${all.at(-1)}`;
  };
  return [`${places.length} pixels differ, x ${ends(0)}, y ${ends(1)}`];
}

async function read(file: Buffer): Promise<Picture> {
  const { data, info } = await sharp(file).removeAlpha().raw().toBuffer({ resolveWithObject: true });
  return { data, width: info.width, height: info.height };
}

/** Pixels whose colour doesn't lie between those around the same place of the other picture. */
function strangers({ data, height, width }: Picture, other: Picture): [x: number, y: number][] {
  const found: [number, number][] = [];
  for (let y = 1; y < height - 1; y++)
    for (let x = 1; x < width - 1; x++) {
      const at = 3 * (y * width + x);
      if ([at, at + 1, at + 2].some((place) => !isAround(data[place], other, place))) found.push([x, y]);
    }
  return found;
}

function isAround(value: number, { data, width }: Picture, at: number): boolean {
  if (Math.abs(value - data[at]) <= SLACK) return true;
  let least = 255;
  let most = 0;
  for (const row of [-3 * width, 0, 3 * width])
    for (const column of [-3, 0, 3]) {
      const near = data[at + row + column];
      least = Math.min(least, near);
      most = Math.max(most, near);
    }
  const slack = SLACK + EDGE * (most - least);
  return value >= least - slack && value <= most + slack;
}
