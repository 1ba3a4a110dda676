import { Actions, Button, Dialog, Stakes } from '#kit';

/** The peak goes on. */
export default (
  <Dialog title="巅峰赛">
    <richText var="labTip" width={470} height={90} wrap textAlign="center" />
    <label width={470} height={30} size="second" tone="soft" textAlign="center" text="冠军可得" />
    <Stakes var="listItems" side={84} count={5} />
    <Actions>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnGo" label="去看看" />
    </Actions>
  </Dialog>
);
