import { ItemBox, PlacedDialog, place, SubTabs, whole } from '#kit';

const gift = (
  <box width={76} height={76}>
    <ItemBox name="ctn" side={76} />
  </box>
);

const floor = (
  <box width={580} height={110}>
    <picture skin="row" {...whole} />
    <label name="labFloor" {...place(20, 36, 110, 38)} size="name" bold textAlign="center" />
    <list name="listItem" cell={gift} columns={5} rows={1} gapX={8} {...place(140, 17, 420, 76)} />
  </box>
);

/** What the floors of the corridor give. */
export default (
  <PlacedDialog width={700} height={980} title="渊廊奖励">
    <SubTabs var="tabRwd" x={216} y={84} width={270} items={['廊中', '尽头']} />
    <label var="tip2" {...place(60, 164, 580, 28)} size="second" tone="soft" textAlign="center" />
    <label var="tip1" {...place(60, 194, 580, 28)} size="second" tone="soft" textAlign="center" />
    <box var="boxRwd" x={60} top={234} bottom={64} width={580}>
      <list var="listRwd" {...whole} cell={floor} scroll="vertical" gapY={10} />
    </box>
  </PlacedDialog>
);
