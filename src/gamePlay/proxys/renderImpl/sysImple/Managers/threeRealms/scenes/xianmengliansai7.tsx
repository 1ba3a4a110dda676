import { Actions, Button, Dialog, ItemBox, Row } from '#kit';

/** Asks before something is used up for a team. */
export default (
  <Dialog title="">
    <label var="title" height={40} size="name" bold textAlign="center" />
    <box var="htmlBox" height={110}>
      <richText var="html" left={0} right={0} top={0} height={110} textAlign="center" />
    </box>
    <box height={110} mouseThrough>
      <Row var="boxCost" width={260} height={100} x={105} gap={16}>
        <ItemBox var="imgCost" side={96} />
        <label var="labCost" width={140} size="name" bold />
      </Row>
    </box>
    <Actions>
      <Button var="cancelBtn" kind="neutral" label="取消" />
      <Button var="sureBtn" label="使用" />
    </Actions>
  </Dialog>
);
