import type { Holds, Label, Sprite } from '#engine';

interface Parts {
  /** Its figure, for effects and walkers. */
  readonly model?: Sprite;
  /** Its name. */
  readonly content?: Sprite;
  /** What it says until it opens. */
  readonly lock?: Sprite & Holds<{ readonly words?: Sprite & Holds<{ readonly desc?: Label }> }>;
}

/** What a building of the city has, if it needs it. Tables name the buildings, so the view's types don't tell. */
export const partsOf = (site: Sprite): Parts => site.nodes;
