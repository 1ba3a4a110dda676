import { ItemGetBox } from '#classes';
import { ItemBox } from '#kit';

/** A hero or an item that was drawn. */
export const drawnCell = (
  <ItemGetBox width={126} height={160}>
    <ItemBox name="ctn" x={3} />
    <label name="labName" left={-4} right={-4} bottom={4} ground="ink" size="second" textAlign="center" />
  </ItemGetBox>
);
