import { ItemGetBox } from '#classes';
import { ItemBox } from '#kit';

/** A hero or an item that was drawn. */
const drawnCell = (
  <ItemGetBox width={126} height={160}>
    <ItemBox name="ctn" x={3} />
    <label name="labName" left={-4} right={-4} bottom={4} ground="ink" size="second" textAlign="center" />
  </ItemGetBox>
);

/** Two rows of five; more scroll. */
export const DrawnList = ({ name, y }: { name: string; y: number }) => (
  <list
    var={name}
    x={36}
    y={y}
    width={678}
    height={340}
    columns={5}
    gapX={12}
    gapY={14}
    scroll="vertical"
    cell={drawnCell}
  />
);
