/*
 * Lays out a dialog with one scrolling list, where each entry explains a status by icon, name,
 * rounds and description.
 */
import { BuffInfoCell, EditorImg } from '#classes';
import { Dialog } from '#kit';

/**
 * The description wraps at a width of 382 and has 58 of height, from 38 to 96, before it meets the
 * divider.
 */
const status = (
  <BuffInfoCell width={470} height={112}>
    <EditorImg name="imgIcon" x={0} y={4} width={72} height={72} />
    <label name="labName" x={88} y={0} width={230} height={34} size="name" bold />
    <label name="labRound" x={320} y={0} width={150} height={34} size="second" tone="soft" textAlign="right" />
    <richText name="labDesc" x={88} y={38} width={382} wrap />
    <picture name="imgLine" skin="divider" x={0} y={96} width={470} height={16} />
  </BuffInfoCell>
);

/** Statuses with their descriptions. */
export default (
  <Dialog title="状态">
    <list var="listBuffs" width={470} height={560} gapY={8} scroll="vertical" cell={status} />
  </Dialog>
);
