import { createCanvas, GlobalFonts } from '@napi-rs/canvas';
import { fontFile } from '../fontFile';

const FONT = 'Ma Shan Zheng';
/** In pixels, two for one unit. */
const SIZE = 96;

/** Words in the title face as a PNG file, golden with a dark outline, to stand on any picture. */
export function word(text: string): Buffer {
  if (!GlobalFonts.has(FONT)) GlobalFonts.registerFromPath(fontFile('ma-shan-zheng', 400), FONT);
  const font = `${SIZE}px "${FONT}"`;
  const measure = createCanvas(1, 1).getContext('2d');
  measure.font = font;
  const canvas = createCanvas(Math.ceil(measure.measureText(text).width) + 24, 128);
  const brush = canvas.getContext('2d');
  brush.font = font;
  brush.lineJoin = 'round';
  brush.lineWidth = 10;
  brush.strokeStyle = '#242424';
  brush.strokeText(text, 12, SIZE);
  const gold = brush.createLinearGradient(0, 20, 0, 112);
  gold.addColorStop(0, '#FFFCE1');
  gold.addColorStop(1, '#FFD16D');
  brush.fillStyle = gold;
  brush.fillText(text, 12, SIZE);
  return canvas.toBuffer('image/png');
}
