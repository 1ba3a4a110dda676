/*
 * Lays out a button and, hidden at first, a box whose right edge ends 8 left of it (88 - 96), with
 * a scrolling list inside. The list builds its rows from `cell`, whose picture and labels carry
 * `name` instead of `var`: each row has its own copies, so they are found within their row.
 */
import { LimitFunItem } from '#classes';
import { Button, Column, EntryName } from '#kit';

/**
 * The width fills the list exactly: 408 of the box less 14 at either side.
 */
const cell = (
  <LimitFunItem width={380} height={84}>
    <picture free skin="row" left={0} right={0} top={0} bottom={0} />
    <picture name="imgFunc" x={16} y={12} width={60} height={60} />
    <label name="labName" x={90} y={0} width={130} height={84} ground="paper" size="name" bold />
    <Column x={220} y={12} width={140} gap={2} ground="paper">
      <label name="labOpen" tone="notice" bold textAlign="right" />
      <label name="labState" size="note" tone="soft" textAlign="right" />
    </Column>
  </LimitFunItem>
);

/** Functions that are open for a while: a button at the city's right side, and what it folds out. */
export default (
  <box width={88} height={100}>
    <Button var="btnLimit" skin="entry-events" width={88} height={88}>
      <EntryName text="时刻表" />
    </Button>
    <box var="boxFun" right={96} top={-40} width={408} height={432} visible={false}>
      <picture skin="tip" left={0} right={0} top={0} bottom={0} />
      <label left={0} right={0} top={14} height={30} ground="ink" bold textAlign="center" text="时刻表" />
      <list
        var="listFun"
        left={14}
        right={14}
        top={50}
        bottom={14}
        gapX={0}
        scroll="vertical"
        selectEnabled
        cell={cell}
      />
    </box>
  </box>
);
