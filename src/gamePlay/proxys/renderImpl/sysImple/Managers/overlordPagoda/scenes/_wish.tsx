import { OverLordWishBox } from '#classes';
import type { Common } from '#kit';
import { place } from '#kit';
import { RunHero } from './_run';

/** A hero to wish for; the frame says that it is one of the wishes. */
export const Wish = ({ ground }: Pick<Common, 'ground'>) => (
  <RunHero as={OverLordWishBox} ground={ground}>
    <picture name="chosen" skin="cell-selected" {...place(-7, -7, 126, 126)} visible={false} />
  </RunHero>
);
