import { Actions, Button, GrowingDialog, ItemBox, Row } from '#kit';

/** Asks before something is used up for a team. */
export default (
  <GrowingDialog title="" titleVar="title">
    <box var="htmlBox" x={80} width={480} height={90}>
      <richText var="html" left={0} right={0} top={0} height={90} textAlign="center" />
    </box>
    <Row var="boxCost" x={190} width={260} height={100} gap={16}>
      <ItemBox var="imgCost" side={96} />
      <label var="labCost" width={140} size="name" bold />
    </Row>
    <Actions x={80} width={480}>
      <Button var="cancelBtn" kind="neutral" label="取消" />
      <Button var="sureBtn" label="使用" />
    </Actions>
  </GrowingDialog>
);
