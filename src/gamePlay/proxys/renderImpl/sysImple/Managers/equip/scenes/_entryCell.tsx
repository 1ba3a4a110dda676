import { LineCell } from '#classes';
import { whole } from '#kit';

/** An entry of a piece of gear, with its points. */
export const entryCell = (
  <LineCell height={72}>
    <picture skin="row" {...whole} />
    <label name="name" x={28} centerY={0} width={360} height={32} size="name" bold />
    <label name="words" right={28} centerY={0} width={200} height={32} size="name" tone="gain" bold textAlign="right" />
  </LineCell>
);
