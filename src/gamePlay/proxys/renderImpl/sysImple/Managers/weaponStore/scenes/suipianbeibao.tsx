/*
 * Lays out the bag of weapon pieces: a grid of icons with their counts, a text for when it is
 * empty, and a button to close.
 */
import { EditorImg, WeaponStorePiecesBox } from '#classes';
import { Actions, Button, Caption, Dialog, FullList, RedDot, whole } from '#kit';

/**
 * The count is right-aligned in a box 100 wide, so it ends 6 before the cell's edge.
 */
const piece = (
  <WeaponStorePiecesBox width={106} height={106} mouseEnabled>
    <EditorImg name="bg" codeUI {...whole} />
    <EditorImg name="ctn" x={9} y={6} width={88} height={88} />
    <Caption name="num" x={0} y={74} width={100} height={28} size="second" textAlign="right" />
    <RedDot quiet name="hot" />
  </WeaponStorePiecesBox>
);

/** Pieces of divine weapons. */
export default (
  <Dialog title="残片行囊">
    <box flow="column" height={560}>
      <FullList var="listItem" cell={piece} columns={4} gapX={14} gapY={14} empty="还没有神兵残片" />
    </box>
    <Actions>
      <Button var="btnClose" kind="neutral" label="关闭" />
    </Actions>
  </Dialog>
);
