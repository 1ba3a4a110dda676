/*
 * Describes the parts of a skeleton file that are read here and draws two things from them.
 * readMotions turns animations counted in frames into motions in ms, and picturesOf gives the
 * paths of the atlas pictures. Both work on the parsed file and leave it unchanged.
 */
import { besides } from '../load/parseAtlas';

export interface Motion {
  readonly name: string;
  /** Ms at natural speed. */
  readonly duration: number;
  readonly events: readonly { readonly name: string; readonly time: number }[];
}

/** Degrees and shares. */
export interface Turned {
  readonly x?: number;
  readonly y?: number;
  readonly skX?: number;
  readonly skY?: number;
  readonly scX?: number;
  readonly scY?: number;
}

interface Part {
  readonly name: string;
  readonly parent?: string;
  readonly transform?: Turned;
}

interface Piece {
  readonly name: string;
  readonly width: number;
  readonly height: number;
  /**
   * The size with its empty margin; restingSize takes width and height where it is missing.
   */
  readonly frameWidth?: number;
  readonly frameHeight?: number;
}

/** What we read ourselves of a skeleton file; the rest is the rig's. All of the art may be missing. */
export interface SkeletonFile {
  readonly version?: string;
  readonly frameRate?: number;
  readonly armature: readonly {
    readonly frameRate?: number;
    readonly animation?: readonly FileMotion[];
    readonly bone?: readonly Part[];
    readonly slot?: readonly (Part & { readonly displayIndex?: number })[];
    readonly skin?: readonly {
      readonly slot?: readonly {
        readonly name: string;
        readonly display?: readonly (Part & { readonly path?: string })[];
      }[];
    }[];
  }[];
  readonly textureAtlas?: readonly {
    readonly imagePath: string;
    readonly scale?: number;
    readonly SubTexture?: readonly Piece[];
  }[];
}

/** Times are frames. */
interface FileMotion {
  readonly name: string;
  readonly duration: number;
  readonly frame?: readonly { readonly duration?: number; readonly events?: readonly { readonly name: string }[] }[];
}

/** Throws when we can't play it. */
export function readMotions({ version = '5.5', frameRate = 24, armature }: SkeletonFile): Motion[] {
  // Takes 4.x and 5.0 to 5.6; a file that names no version counts as 5.5.
  if (!/^(4\.|5\.[0-6])/.test(version)) throw new Error(`its version is ${version}`);
  const figure = armature?.[0];
  if (!figure) throw new Error('it has no figure');
  // The figure's own rate goes before the file's, and 24 is the last resort: 12 frames at 24 are
  // 500 ms.
  const toMs = (frames: number): number => (frames * 1000) / (figure.frameRate ?? frameRate);
  return (figure.animation ?? []).map(({ name, duration, frame = [] }) => {
    let at = 0;
    const events = frame.flatMap(({ duration: length = 1, events: raised = [] }) => {
      // Taken before the frame's length is added, so events fall on the start of their frame. At
      // 30 a second, after a first frame of 15, those of the second come at 500 ms. A frame
      // without a duration lasts 1.
      const time = toMs(at);
      at += length;
      return raised.map((event) => ({ name: event.name, time }));
    });
    return { name, duration: toMs(duration), events };
  });
}

/** Paths of its pictures. Throws when one would lie outside its folder. */
export function picturesOf({ textureAtlas = [] }: SkeletonFile, url: string): string[] {
  return textureAtlas.map(({ imagePath }) => {
    // An empty name or one with a slash of either kind throws: "b.png" passes, "../b.png" does
    // not.
    if (!imagePath || /[/\\]/.test(imagePath)) throw new Error(`its picture "${imagePath}" is no bare file name`);
    return besides(url, imagePath);
  });
}
