import { RwdCell } from '#classes';
import { Button, ItemBox, PlacedDialog, place, RedDot, whole } from '#kit';

const gift = (
  <box width={76} height={76}>
    <ItemBox name="ctn" side={76} />
  </box>
);

const task = (
  <RwdCell width={580} height={160}>
    <picture skin="row" {...whole} />
    <label name="labDesc" {...place(22, 14, 360, 34)} size="name" bold />
    <label name="labCnt" {...place(420, 16, 136, 30)} tone="soft" textAlign="center" />
    <list name="rwds" cell={gift} columns={4} rows={1} gapX={10} {...place(22, 62, 340, 76)} />
    <Button name="btnGo" kind="gold" small {...place(412, 68, 150, 62)} />
    <RedDot name="imgTip" right={10} top={58} />
  </RwdCell>
);

/** What the stars of a week give. */
export default (
  <PlacedDialog width={700} height={900} title="星礼">
    <list var="listInfo" cell={task} scroll="vertical" gapY={12} x={60} top={100} bottom={60} width={580} />
  </PlacedDialog>
);
