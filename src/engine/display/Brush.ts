import type { SkeletonPlayer } from '../animation/SkeletonPlayer';
import type { Texture } from '../load/Texture';
import type { TextBlock } from '../text/TextBlock';
import type { Graphics } from './Graphics';

/** Borders of a nine-slice picture, in pixels. */
export interface Borders {
  readonly top: number;
  readonly right: number;
  readonly bottom: number;
  readonly left: number;
}

/** Draws what a sprite shows of its own. What is called first lies lowest. */
export interface Brush {
  /** With `borders` these keep their size and the middle stretches; `inverse` the other way round. `tint` colours what is white. */
  picture(
    texture: Texture,
    x: number,
    y: number,
    width: number,
    height: number,
    borders?: Borders | null,
    inverse?: boolean,
    tint?: string,
  ): void;
  shapes(graphics: Graphics): void;
  /** All lines and styles of a text become one picture. */
  text(block: TextBlock, x: number, y: number): void;
  skeleton(player: SkeletonPlayer): void;
}
