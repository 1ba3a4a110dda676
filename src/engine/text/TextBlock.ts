import type { Texture } from '../load/Texture';
import type { Gradient } from './Gradient';

/** A piece of one line in one style, at its place in the block. */
export interface TextRun {
  readonly text: string;
  readonly x: number;
  /** Of the baseline. */
  readonly y: number;
  readonly width: number;
  readonly font: string;
  readonly fontSize: number;
  readonly bold: boolean;
  readonly color: string;
  readonly stroke: number;
  readonly strokeColor: string;
  readonly letterSpacing: number;
  readonly underline: boolean;
}

/** A text laid out: what the painter needs to draw it, and nothing that it must compute. */
export interface TextBlock {
  readonly width: number;
  readonly height: number;
  readonly runs: readonly TextRun[];
  readonly pictures: readonly { texture: Texture; x: number; y: number; width: number; height: number }[];
  readonly gradient: Gradient | null;
}
