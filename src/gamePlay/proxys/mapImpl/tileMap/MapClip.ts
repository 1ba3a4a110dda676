import { Picture } from '#engine';

/** A piece of the map's picture. */
export class MapClip extends Picture {
  constructor(
    /** Its number, row by row. */
    readonly index: number,
    /** Its file. */
    readonly file: string,
  ) {
    super();
  }
}
