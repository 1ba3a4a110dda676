/*
 * Lays out the reminders dialog: a note, a list of five rows and a button to close.
 */
import { SubscribeItem } from '#classes';
import { Button, Dialog } from '#kit';

/**
 * subBtn and cancelBtn take the same place, so exactly one should show; SubscribeItem switches
 * them along with selectBox.
 */
const reminder = (
  <SubscribeItem width={470} height={104}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <picture name="selectBox" skin="row-selected" left={0} right={0} top={0} bottom={0} visible={false} />
    <label name="labName" x={20} centerY={0} width={284} size="second" />
    <Button name="subBtn" kind="gold" small x={310} y={16} width={140} label="提醒我" />
    <Button name="cancelBtn" kind="neutral" small x={310} y={16} width={140} label="取消" visible={false} />
  </SubscribeItem>
);

/**
 * Five rows of 104 and four gaps of 12 make the list's 568.
 */
export default (
  <Dialog title="提醒">
    <label size="second" tone="soft" textAlign="center" text="你不在的时候，由平台叫你一声" />
    <list var="listSub" cell={reminder} width={470} height={568} gapY={12} rows={5} />
    <Button var="btnClose" kind="neutral" label="关闭" />
  </Dialog>
);
