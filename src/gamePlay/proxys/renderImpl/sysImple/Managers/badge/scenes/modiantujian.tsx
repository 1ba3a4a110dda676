/*
 * Lays out the dialog of all badges: a scrolling grid of four columns, with a button to close it.
 */
import { BadgeCell } from '#classes';
import { Actions, Button, Dialog, ItemBox, whole } from '#kit';

/**
 * The name reaches 4 beyond the cell on both sides, which the gap of 12 between columns leaves
 * room for.
 */
const badge = (
  <BadgeCell width={112} height={140} mouseEnabled>
    <ItemBox name="ctn" side={104} x={4} y={0} />
    <label name="name" left={-4} right={-4} bottom={0} height={30} size="second" textAlign="center" />
  </BadgeCell>
);

export default (
  <Dialog title="纹章图鉴">
    <box width={484} height={640}>
      <list var="listBadge" cell={badge} {...whole} columns={4} gapX={12} gapY={14} scroll="vertical" selectEnabled />
    </box>
    <Actions>
      <Button var="btnClose" kind="neutral" label="关闭" />
    </Actions>
  </Dialog>
);
