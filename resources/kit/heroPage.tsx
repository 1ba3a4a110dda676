import type { Common } from './controls';
import type { SceneElement } from './element';
import type { Root } from './panel';
import { gaps, stage } from './style';

/** Of the part below the hero. */
const FOOT = 452;

interface HeroPageProps extends Root {
  /** What stands beside the hero, at `left` or `right` 20 from `top` 96 on. */
  seats?: SceneElement | readonly SceneElement[];
  children?: Common['children'];
}

/** A page of the hero panel: the hero stays in sight above it. */
export const HeroSheet = ({ seats, children, ...root }: HeroPageProps): SceneElement => (
  <box width={stage.width - 2 * gaps.margin} height={1000} top={0} bottom={0} mouseThrough {...root}>
    {seats}
    <box flow="column" gap={14} left={0} right={0} bottom={0} height={FOOT}>
      {children}
    </box>
  </box>
);
