import { createCanvas, GlobalFonts, Path2D } from '@napi-rs/canvas';
import { fontFile } from '../fontFile';

const FONT = 'Ma Shan Zheng';
/** In pixels, two for one unit. */
const SIZE = 96;
/** A side of a seal, and the character on it. */
const SEAL = 120;
const INSCRIBED = 84;

function brushOf(): void {
  if (!GlobalFonts.has(FONT)) GlobalFonts.registerFromPath(fontFile('ma-shan-zheng', 400), FONT);
}

/** Cut by hand: a stone, and the line in it. */
const STONE = 'M14 8L104 4L114 18L112 104L100 114L16 112L6 100L8 18Z';
const CUT = 'M20 17L100 14L104 22L102 98L96 104L22 102L16 96L17 22Z';
/** Colours of seals, from one corner to the other. */
const seals: Readonly<Record<string, readonly [string, string]>> = {
  胜: ['#D94A45', '#A12A2A'],
  负: ['#6E8290', '#42535F'],
  平: ['#2C8F78', '#17605A'],
};

/** One character on a seal, as a PNG file. */
export function seal(text: string): Buffer {
  brushOf();
  const canvas = createCanvas(SEAL, SEAL);
  const brush = canvas.getContext('2d');
  const ground = brush.createLinearGradient(0, 0, SEAL, SEAL);
  for (const [end, colour] of (seals[text] ?? seals.胜).entries()) ground.addColorStop(end, colour);
  brush.fillStyle = ground;
  brush.fill(new Path2D(STONE));
  brush.strokeStyle = '#FFF5E4';
  brush.globalAlpha = 0.85;
  brush.lineWidth = 3.4;
  brush.stroke(new Path2D(CUT));
  brush.globalAlpha = 1;
  brush.font = `${INSCRIBED}px "${FONT}"`;
  brush.textAlign = 'center';
  brush.fillStyle = '#FFF5E4';
  brush.fillText(text, SEAL / 2, SEAL / 2 + 29);
  return canvas.toBuffer('image/png');
}

/** Words in the title face as a PNG file: golden with a dark outline, to stand on any picture, or in ink for paper. */
export function word(text: string, isInk = false): Buffer {
  brushOf();
  const font = `${SIZE}px "${FONT}"`;
  const measure = createCanvas(1, 1).getContext('2d');
  measure.font = font;
  const canvas = createCanvas(Math.ceil(measure.measureText(text).width) + 24, 128);
  const brush = canvas.getContext('2d');
  brush.font = font;
  brush.lineJoin = 'round';
  brush.lineWidth = 10;
  brush.strokeStyle = '#242424';
  if (!isInk) brush.strokeText(text, 12, SIZE);
  const gold = brush.createLinearGradient(0, 20, 0, 112);
  gold.addColorStop(0, '#FFFCE1');
  gold.addColorStop(1, '#FFD16D');
  brush.fillStyle = isInk ? '#101425' : gold;
  brush.fillText(text, 12, SIZE);
  return canvas.toBuffer('image/png');
}
