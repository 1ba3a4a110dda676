import type { Gradient } from './Gradient';
import type { TextStyle } from './TextStyle';

/** The look of a run of letters. */
export interface RunStyle extends Omit<TextStyle, 'leading'> {
  color: string;
  strokeColor: string;
  underline: boolean;
}

/** A piece of one line in one style, at its place in the block. */
export interface TextRun {
  readonly text: string;
  readonly x: number;
  /** Of the baseline. */
  readonly y: number;
  readonly width: number;
  readonly style: Readonly<RunStyle>;
}

/** A text laid out: what the painter needs to draw it, and nothing that it must compute. */
export interface TextBlock {
  readonly width: number;
  readonly height: number;
  readonly runs: readonly TextRun[];
  /** Colours the letters instead of their own colour; start and end are places in the block. */
  readonly gradient: Gradient | null;
}
