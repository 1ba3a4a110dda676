import { CurioCell } from '#classes';
import { ItemBox } from '#kit';

/** A curio with its name. */
export const curio = (
  <CurioCell width={106} height={142}>
    <ItemBox name="ctn" side={106} />
    <label name="name" x={-5} y={110} width={116} height={30} size="second" textAlign="center" />
  </CurioCell>
);
