/*
 * Lays out the window of fight reports: a scrolling list with one cell per fight, a line of text
 * for when there is none, and a button to close.
 */
import { ArenaRecordItem } from '#classes';
import { Actions, Button, Dialog, FullList, Verdict } from '#kit';

/**
 * Both seals share one place and start hidden, so whoever fills a row must show the one that fits
 * and hide the other, as cells may be used again.
 */
const seal = { x: 10, y: 16, width: 64, height: 64, visible: false };
const record = (
  <ArenaRecordItem width={470} height={96}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <Verdict won name="imgWon" {...seal} />
    <Verdict won={false} name="imgLost" {...seal} />
    <label name="labWhat" x={88} y={14} width={270} height={34} size="body" bold />
    <label name="labRank" x={88} y={52} width={130} height={28} size="note" tone="soft" />
    <label name="labTime" x={220} y={52} width={130} height={28} size="note" tone="soft" />
    <Button name="btnPlay" kind="mist" small right={8} y={12} width={104} label="回放" />
  </ArenaRecordItem>
);

export default (
  <Dialog title="战报" height={940}>
    <FullList var="listRecord" cell={record} gapY={10} empty="还没有人论过剑" ink="cat" />
    <picture free var="imgNext" skin="arrow-down" centerX={0} bottom={150} visible={false} />
    <Actions>
      <Button var="btnClose" kind="neutral" label="关闭" />
    </Actions>
  </Dialog>
);
