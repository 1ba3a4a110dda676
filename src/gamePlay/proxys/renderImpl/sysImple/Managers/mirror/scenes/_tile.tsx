import { TileGrid } from '#classes';
import type { Common, SceneElement } from '#kit';
import { place, whole } from '#kit';

/** A cell of the board: its tile lies between ground and ice. */
export const TileCell = ({ children }: Pick<Common, 'children'>): SceneElement => (
  <TileGrid width={78} height={78}>
    <picture name="bg" skin="ui/mirror/mirrorCell.webp" {...whole} />
    <picture name="icon" {...place(39, 39, 100, 100)} anchorX={0.5} anchorY={0.5} />
    <picture name="ctn" {...whole} visible={false} />
    {children}
  </TileGrid>
);
