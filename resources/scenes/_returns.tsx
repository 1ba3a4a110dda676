import itemCell from '#scenes/itemCell';

/** What comes back. */
export const Returns = () => (
  <list
    centred
    var="listItems"
    cell={itemCell}
    columns={4}
    gapX={14}
    gapY={14}
    x={99}
    width={442}
    height={100}
    scroll="vertical"
  />
);
