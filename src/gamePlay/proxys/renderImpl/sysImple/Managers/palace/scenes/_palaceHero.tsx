import { PalaceCell } from '#classes';
import { HeroCell } from '#kit';

/** A hero to choose; busy ones are grey. */
export const palaceHero = (
  <HeroCell as={PalaceCell} mouseEnabled>
    <picture name="selectBox" skin="cell-selected" x={-6} y={-6} width={138} height={138} visible={false} />
  </HeroCell>
);
