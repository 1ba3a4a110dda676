import type { SKRSContext2D } from '@napi-rs/canvas';
import { createCanvas, GlobalFonts } from '@napi-rs/canvas';
import sharp from 'sharp';
import { fontFile } from '../fontFile';
import { fingerprint } from '../made';
import { beside } from '../pictures/filesOf';
import type { Sheet } from './Sheet';

/** Pixels for one unit. */
const DENSITY = 2;
const FACE = 'Numbers';
/** Around each letter, in units, for its outline. */
const RIM = 4;
/** Every font has them. */
const AMOUNTS = '0123456789+-.,%/×万亿兆';
/** Single letters stand for words. */
const WORDS: Readonly<Record<string, string>> = { V: '威', Z: '重', B: '暴', S: '闪避', N: '怒', Q: '气' };

export interface Look {
  font: string;
  size: string;
  /** Colours. */
  top: string;
  bottom: string;
  outline: string;
  /** What else it writes: phones hold each letter as four bytes a pixel. */
  words: string;
}

/** A font whose letters are pictures, in the title face. */
export function letters(file: string, look: Look): Sheet {
  if (!GlobalFonts.has(FACE)) GlobalFonts.registerFromPath(fontFile('ma-shan-zheng', 400), FACE);
  const { text, pixels } = draw(look);
  return {
    shown: text + fingerprint(pixels),
    make: async () => ({
      [file]: await sharp(pixels)
        .withMetadata({ density: 72 * DENSITY })
        .png({ palette: true })
        .toBuffer(),
      [beside(file, '.fnt')]: text,
    }),
  };
}

/** All letters in one row, with the list of their places in units. */
function draw({ font, size: units, top, bottom, outline, words }: Look): { text: string; pixels: Buffer } {
  const size = Number(units);
  const measure = styled(createCanvas(1, 1).getContext('2d'), size);
  const height = Math.ceil(size * 1.2) + 2 * RIM;
  const letters = [...new Set(AMOUNTS + words)].map((letter) => {
    const shown = WORDS[letter] ?? letter;
    return { letter, shown, advance: Math.ceil(measure.measureText(shown).width) + 2 };
  });
  const width = letters.reduce((sum, { advance }) => sum + advance + 2 * RIM, 0);
  const canvas = createCanvas(width * DENSITY, height * DENSITY);
  const brush = styled(canvas.getContext('2d'), size);
  brush.scale(DENSITY, DENSITY);
  brush.strokeStyle = outline;
  const colour = brush.createLinearGradient(0, RIM, 0, height - RIM);
  colour.addColorStop(0.2, top);
  colour.addColorStop(0.8, bottom);
  brush.fillStyle = colour;
  let x = 0;
  const chars = letters.map(({ letter, shown, advance }) => {
    brush.strokeText(shown, x + RIM, RIM + size);
    brush.fillText(shown, x + RIM, RIM + size);
    const place = `x=${x} y=0 width=${advance + 2 * RIM} height=${height} xoffset=${-RIM} yoffset=${-RIM}`;
    x += advance + 2 * RIM;
    return `char id=${letter.codePointAt(0)} ${place} xadvance=${advance}`;
  });
  const head = [
    `info face="${font}" size=${size}`,
    `common lineHeight=${height - 2 * RIM}`,
    `page id=0 file="${font}.png"`,
  ];
  return { text: `${[...head, ...chars].join('\n')}\n`, pixels: canvas.toBuffer('image/png') };
}

function styled(brush: SKRSContext2D, size: number): SKRSContext2D {
  brush.font = `${size}px "${FACE}"`;
  brush.lineJoin = 'round';
  brush.lineWidth = 5;
  return brush;
}
