import { JewelCell } from '#classes';
import { ItemBox, place } from '#kit';

const treasure = (
  <JewelCell width={98} height={116} mouseEnabled>
    <ItemBox name="ctn" side={86} x={6} />
    <picture name="selectBox" skin="cell-selected" x={0} y={-6} width={98} height={98} visible={false} />
    <label name="labName" left={-8} right={-8} bottom={0} height={26} size="note" textAlign="center" />
  </JewelCell>
);

/** What could go in waits before the kiln. */
export const waiting = (
  <list
    var="listWaiting"
    cell={treasure}
    {...place(36, 958, 678, 118)}
    columns={6}
    gapY={10}
    scroll="vertical"
    selectEnabled
  />
);
