import { CurioCell } from '#classes';
import { ItemBox } from '#kit';

/** A curio with its name. */
export const curio = (side = 106) => (
  <CurioCell width={side} height={side + 36}>
    <ItemBox name="ctn" side={side} />
    <label name="name" x={-5} y={side + 4} width={side + 10} height={30} size="second" textAlign="center" />
  </CurioCell>
);
