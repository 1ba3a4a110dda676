import { CharmCell } from '#classes';
import { ItemBox } from '#kit';

/** A charm, with its name or its wearer's below. */
export const charmCell = (
  <CharmCell width={112} height={140} mouseEnabled>
    <ItemBox name="ctn" side={104} x={4} y={0} />
    <label name="name" left={-4} right={-4} bottom={0} height={30} size="second" textAlign="center" />
  </CharmCell>
);
