import type { TextureSource } from 'pixi.js';

/** What sprites are drawn for. */
export interface Screen {
  /** Pixels for one unit of the stage. */
  resolution: number;
  /** Pictures that were drawn since they were last put into graphics memory. */
  readonly news: Set<TextureSource>;
}
