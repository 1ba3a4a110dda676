import { Gained } from './_gained';

/** A box of a star map has opened. */
export default (
  <Gained title="星宫已开">
    <picture skin="icon/constellation_204.png" centerX={0} centerY={10} width={200} height={200} />
  </Gained>
);
