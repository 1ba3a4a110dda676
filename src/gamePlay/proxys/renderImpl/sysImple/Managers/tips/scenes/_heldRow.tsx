import { HeldCell } from '#classes';
import { Button } from '#kit';

/** What the bag holds of an item, still unopened. */
export default (
  <HeldCell width={508} height={84} ground="ink">
    <picture skin="card-dark" left={0} right={0} top={0} bottom={0} />
    <label name="labHeld" x={22} width={330} centerY={0} tone="gilt" />
    <Button name="btnUse" kind="gold" small x={346} y={6} />
  </HeldCell>
);
