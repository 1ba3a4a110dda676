/*
 * Lays out the suit dialog as a scrolling list of SuitCells with a button to close it.
 */
import { SuitCell } from '#classes';
import { Actions, Button, Dialog, whole } from '#kit';

/**
 * SuitCell finds the labels by the names stage0 and stage1. The second starts at 48 + 32 = 80 and
 * is 54 high, so it ends at 134 within the row's 144.
 */
const suit = (
  <SuitCell width={500} height={144}>
    <picture skin="row" {...whole} />
    <label name="name" x={20} y={10} width={300} height={32} size="name" bold />
    {[0, 1].map((i) => (
      <label
        name={`stage${i}`}
        x={20}
        y={48 + i * 32}
        width={460}
        height={i ? 54 : 30}
        size="second"
        tone="soft"
        wrap
      />
    ))}
  </SuitCell>
);

export default (
  <Dialog title="纹章套装">
    <box width={500} height={640}>
      <list var="listSuit" cell={suit} {...whole} gapY={10} scroll="vertical" />
    </box>
    <Actions>
      <Button var="btnClose" kind="neutral" label="关闭" />
    </Actions>
  </Dialog>
);
