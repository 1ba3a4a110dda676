import itemCell from '#scenes/itemCell';

/** What comes back: the client centres it. */
export const Returns = () => (
  <list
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
