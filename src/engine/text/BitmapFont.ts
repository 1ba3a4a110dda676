import { loader } from '../load/Loader';
import type { Texture } from '../load/Texture';

interface Glyph {
  readonly texture: Texture;
  readonly x: number;
  readonly y: number;
  /** How far the next letter stands. */
  readonly advance: number;
}

/** Letters that are pictures: a ".fnt" file, in its text or XML form, and the picture it names. */
export class BitmapFont {
  readonly size: number;
  readonly lineHeight: number;
  private readonly _glyphs = new Map<string, Glyph>();

  constructor(description: string, picture: Texture) {
    let size = 0;
    let lineHeight = 0;
    for (const line of description.split(/[\n>]/)) {
      const [, kind] = /^\s*<?(\w+)/.exec(line) ?? [];
      const value = (name: string): number => Number(new RegExp(`\\b${name}="?(-?[\\d.]+)`).exec(line)?.[1] ?? 0);
      if (kind === 'info') size = Math.abs(value('size'));
      else if (kind === 'common') lineHeight = value('lineHeight');
      else if (kind === 'char')
        this._glyphs.set(String.fromCodePoint(value('id')), {
          texture: picture.cut(value('x'), value('y'), value('width'), value('height')),
          x: value('xoffset'),
          y: value('yoffset'),
          advance: value('xadvance'),
        });
    }
    this.lineHeight = lineHeight || size;
    this.size = size || lineHeight;
  }

  /** Letters that the font lacks are left out. */
  glyphs(text: string): Glyph[] {
    return [...text].flatMap((letter) => this._glyphs.get(letter) ?? []);
  }
}

const fonts = new WeakMap<Texture, BitmapFont>();

/** The font of that path, or the file that is still missing for it. */
export function findBitmapFont(path: string): BitmapFont | { kind: 'text' | 'image'; path: string } {
  const description = loader.get(path, 'text');
  if (description === null) return { kind: 'text', path };
  const file = /\bfile="?([^"\s]+)/.exec(description)?.[1] ?? '';
  const picturePath = path.replace(/[^/]*$/, file);
  const picture = loader.get(picturePath, 'image');
  if (!picture) return { kind: 'image', path: picturePath };
  const font = fonts.get(picture) ?? new BitmapFont(description, picture);
  fonts.set(picture, font);
  return font;
}
