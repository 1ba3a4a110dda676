/*
 * Dialog with a scrolling list of boxes, one card for each quality with the gifts it can hold.
 */
import { BoxPreviewCell } from '#classes';
import { Button, Dialog } from '#kit';
import rewardCell from '#scenes/rewardCell';

/**
 * The list's height of 184 is two rows of 88 and the gap of 8.
 */
const box = (
  <BoxPreviewCell width={470} height={240}>
    <picture skin="card" left={0} right={0} top={0} bottom={0} />
    <label name="labName" x={20} y={10} width={430} height={32} size="name" bold />
    <list name="rwds" x={24} y={46} width={422} height={184} columns={4} gapX={20} gapY={8} cell={rewardCell} />
  </BoxPreviewCell>
);

export default (
  <Dialog title="各品宝匣">
    <list var="boxList" width={470} height={680} scroll="vertical" gapY={12} cell={box} />
    <Button var="btnClose" kind="neutral" label="关闭" />
  </Dialog>
);
