import { Rectangle } from '../core/Rectangle';
import type { Trim } from './Texture';

/**
 * An atlas file: the JSON that common packers write, and the folder in which its pictures would lie as single files.
 * All numbers are pixels of the sheet's picture. Nothing in it is rotated.
 */
export interface AtlasSheet {
  /** By name: "btn-back.png" in the folder "ui/kit/" is the picture "ui/kit/btn-back.png". In file order. */
  readonly frames: Readonly<Record<string, AtlasFrame>>;
  readonly meta: {
    /** The sheet's picture, a bare file name beside the atlas file. */
    readonly image: string;
    /** Pixels for one unit; 1 when left out. */
    readonly scale?: string | number;
    /** Ends with "/"; empty when the names are whole paths. */
    readonly folder?: string;
  };
}

export interface AtlasFrame {
  readonly frame: Area;
  /** Where the frame lies in the picture before its transparent border was cut off. Both or neither. */
  readonly spriteSourceSize?: Area;
  readonly sourceSize?: { readonly w: number; readonly h: number };
  readonly rotated?: false;
}

interface Area {
  readonly x: number;
  readonly y: number;
  readonly w: number;
  readonly h: number;
}

interface Atlas {
  /** Path of the sheet's picture. */
  readonly image: string;
  readonly resolution: number;
  readonly pictures: readonly { readonly path: string; readonly frame: Rectangle; readonly trim?: Trim }[];
}

/** Throws when it is no atlas that we can draw. `url` is the atlas file's. */
export function parseAtlas(sheet: AtlasSheet, url: string): Atlas {
  const { frames, meta } = sheet ?? {};
  if (!frames || !meta?.image) throw new Error('it has no frames or no picture');
  if (/[/\\]/.test(meta.image)) throw new Error(`its picture "${meta.image}" is no bare file name`);
  const resolution = Number(meta.scale ?? 1);
  if (!(resolution > 0)) throw new Error(`its scale is ${meta.scale}`);
  const pictures = Object.entries(frames).map(([name, { frame, spriteSourceSize: cut, sourceSize, rotated }]) => {
    if (rotated) throw new Error(`"${name}" is rotated`);
    return {
      path: (meta.folder ?? '') + name,
      frame: new Rectangle(frame.x, frame.y, frame.w, frame.h),
      trim: cut &&
        sourceSize && {
          x: cut.x / resolution,
          y: cut.y / resolution,
          width: sourceSize.w / resolution,
          height: sourceSize.h / resolution,
        },
    };
  });
  return { image: besides(url, meta.image), resolution, pictures };
}

/** The path of another file in the same folder. */
export function besides(url: string, file: string): string {
  return url.slice(0, url.lastIndexOf('/') + 1) + file;
}
