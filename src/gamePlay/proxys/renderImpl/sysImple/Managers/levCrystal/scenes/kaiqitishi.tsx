import { Actions, Button, Cost, Dialog, Row } from '#kit';

/** Opens a place. */
export default (
  <Dialog title="解锁位置">
    <label height={50} size="name" textAlign="center" text="用共鸣晶角开启下一个位置" />
    <Row justify="center" height={44}>
      <Cost var="boxCost" width={200} />
    </Row>
    <Actions>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnItem" label="解锁" />
    </Actions>
  </Dialog>
);
