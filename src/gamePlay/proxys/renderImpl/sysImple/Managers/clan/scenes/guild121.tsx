/*
 * Lays out the full log of the treasury, a scrolling list whose rows ClanTreasuryLogManager
 * builds.
 */
import { Actions, Button, Column, Dialog, FullList } from '#kit';

/**
 * Both texts share one spot, because a row fills either the day or the line.
 */
const row = (
  <box width={500} height={30}>
    <label name="time" x={0} y={0} width={500} height={28} size="second" bold tone="notice" />
    <richText name="desc" x={0} y={0} width={500} height={28} size="second" />
  </box>
);

export default (
  <Dialog title="宝库账册">
    <Column width={500} height={520}>
      <FullList var="panelLogs" cell={row} gapY={4} empty="账册还是空的" ink="cat" />
    </Column>
    <Actions>
      <Button var="btnClose" kind="neutral" label="返回" />
    </Actions>
  </Dialog>
);
