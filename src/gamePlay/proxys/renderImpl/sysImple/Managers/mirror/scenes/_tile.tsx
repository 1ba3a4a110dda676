import { TileGrid } from '#classes';
import type { Common, SceneElement } from '#kit';
import { place, whole } from '#kit';

export const ground = <picture name="bg" skin="ui/mirror/mirrorCell.webp" {...whole} />;

/** A tile with the ice over it, and what may lie below both. */
export const TileCell = ({ below, children }: Pick<Common, 'children'> & { below?: SceneElement }): SceneElement => (
  <TileGrid width={78} height={78}>
    {below}
    <picture name="icon" {...place(39, 39, 100, 100)} anchorX={0.5} anchorY={0.5} />
    <picture name="ctn" {...whole} visible={false} />
    {children}
  </TileGrid>
);
