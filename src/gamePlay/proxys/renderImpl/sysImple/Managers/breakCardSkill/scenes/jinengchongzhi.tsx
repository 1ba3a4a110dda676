import { Actions, Button, Cost, GrowingDialog, Row } from '#kit';
import { Returns } from '#scenes/_returns';

/** What resetting a skill costs, and all that comes back. */
export default (
  <GrowingDialog title="突破重置" titleVar="bflTitle">
    <label var="labDesc" x={85} width={470} height={60} textAlign="center" wrap />
    <Returns />
    <box x={85} width={470} height={44}>
      <Row live var="boxCostItem" centerX={0} y={0} gap={16}>
        {[0, 1, 2].map((i) => (
          <Cost var={`cost${i}`} width={170} />
        ))}
      </Row>
    </box>
    <Actions x={85} width={470}>
      <Button var="btnClose" kind="neutral" label="取消" />
      <Button var="btnDone" label="重置" />
    </Actions>
  </GrowingDialog>
);
