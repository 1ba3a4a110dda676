import { EditorImg } from '#classes';
import { Actions, Button, Cost, GrowingDialog, Row } from '#kit';

/** Asks before something is paid. */
export default (
  <GrowingDialog>
    <richText var="htmlDesc" size="name" wrap x={85} width={470} height={68} textAlign="center" />
    <richText var="htmlDesc1" size="body" tone="soft" wrap x={85} width={470} height={32} textAlign="center" />
    <box var="bigcostbox" x={85} width={470} height={48}>
      <box var="boxCost" centerX={0} width={200} height={48} ground="ink">
        <picture skin="pill" left={0} right={0} top={0} bottom={0} />
        <EditorImg var="imgItem" x={8} y={4} width={40} height={40} />
        <label var="labItem" x={58} centerY={0} width={130} height={32} size="name" bold />
      </box>
      <Cost named var="boxCost1" centerX={0} centerY={0} />
    </box>
    <Row var="boxTips" x={170} height={56} width={300} gap={8}>
      <checkBox var="checkTips" skin="check" hitArea={[0, -12, 300, 72]} />
      <label var="labTips" grow text="今日不再提示" />
    </Row>
    <Actions x={85} width={470}>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnConfirm" label="确定" />
    </Actions>
  </GrowingDialog>
);
