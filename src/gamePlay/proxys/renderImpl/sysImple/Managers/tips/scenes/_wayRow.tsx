import { GetItemCell } from '#classes';
import { Button } from '#kit';

/** A way to get an item. */
export default (
  <GetItemCell width={508} height={84} ground="ink">
    <picture skin="card-dark" left={0} right={0} top={0} bottom={0} />
    <label name="textWay" x={22} width={330} centerY={0} />
    <label name="openDesc" right={22} width={166} centerY={0} size="second" tone="off" textAlign="right" />
    <Button name="btnGoto" kind="mist" small label="前往" x={346} y={6} />
  </GetItemCell>
);
