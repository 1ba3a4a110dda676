import { createCanvas, GlobalFonts } from '@napi-rs/canvas';
import { fontFile } from '../fontFile';

const FONT = 'Ma Shan Zheng';
/** In pixels, two for one unit. */
const SIZE = 96;
/** A side of a seal. */
const SEAL = 120;

function brushOf(): void {
  if (!GlobalFonts.has(FONT)) GlobalFonts.registerFromPath(fontFile('ma-shan-zheng', 400), FONT);
}

/** Grounds of seals, and their edges. */
const seals: Readonly<Record<string, readonly [string, string]>> = {
  胜: ['#CF4343', '#A12A2A'],
  败: ['#6E8290', '#42535F'],
  平: ['#2C8F78', '#17605A'],
};

/** One character on a seal, as a PNG file. */
export function seal(text: string): Buffer {
  brushOf();
  const canvas = createCanvas(SEAL, SEAL);
  const brush = canvas.getContext('2d');
  const [ground, edge] = seals[text] ?? seals.胜;
  brush.fillStyle = ground;
  brush.beginPath();
  brush.roundRect(4, 4, SEAL - 8, SEAL - 8, 14);
  brush.fill();
  brush.strokeStyle = edge;
  brush.lineWidth = 5;
  brush.stroke();
  brush.font = `${SIZE}px "${FONT}"`;
  brush.textAlign = 'center';
  brush.fillStyle = '#FFF5E4';
  brush.fillText(text, SEAL / 2, SEAL / 2 + 33);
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
