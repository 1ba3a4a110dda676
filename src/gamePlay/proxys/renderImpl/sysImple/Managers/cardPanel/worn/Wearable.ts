import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import type { GridEntry } from '../../grid/GridItem';
import type { Swap } from './wornChanges';

/** A thing that a hero can wear, as all pages of worn things show it. */
export interface Wearable {
  /** What its cell shows; a tap there explains it. */
  readonly item: GridEntry;
  /** What it gives this hero. */
  readonly attrs: readonly AttrPair[];
  /** What that is worth: orders the choices and tells which is better. */
  readonly power: number;
  /** A line for what attributes don't say, such as a skill. */
  readonly note?: string;
  /** It can't be taken off. */
  readonly stays?: boolean;
  /** Explains it in place of the cell's own tip: where it is worn, or with what it would change. */
  explain?(swap?: Swap): void;
}

/** A place for one of them. */
export interface Seat<W extends Wearable = Wearable> {
  readonly worn: W | null;
  /** What opens it, in a few words: "9星". Open ones have none. */
  readonly closed?: string;
  /** Why there is nothing to choose for it. */
  readonly note?: string;
  /** There is something to do here. */
  readonly dot?: boolean;
}

/** How a worn thing grows, as the button beside it offers it. */
export interface Step {
  readonly label: string;
  readonly dot?: boolean;
  go(): void;
}
