import type { Key } from '../skeleton/assemble';
import type { Washes } from '../wash';

export interface Plan {
  colour: string;
  frames: number;
  /** Frames of a motion "idle" that differs; else all motions are the same. */
  idle?: number;
  /** For each bone its place, what it carries and how it moves. */
  pieces: (washes: Washes, colour: string) => Record<string, Piece>;
}

export interface Piece {
  x?: number;
  y?: number;
  drawing: string;
  glows?: boolean;
  keys: readonly Key[];
  /** In the motion "idle": at rest if not given. */
  idle?: readonly Key[];
}
