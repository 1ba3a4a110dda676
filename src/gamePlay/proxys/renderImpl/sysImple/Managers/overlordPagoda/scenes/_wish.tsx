import { OverLordWishBox } from '#classes';
import { place } from '#kit';
import { RunHero } from './_run';

/** A hero to wish for; the frame says that it is one of the wishes. */
export const wish = (
  <RunHero as={OverLordWishBox}>
    <picture name="chosen" skin="cell-selected" {...place(-7, -7, 126, 126)} visible={false} />
  </RunHero>
);
