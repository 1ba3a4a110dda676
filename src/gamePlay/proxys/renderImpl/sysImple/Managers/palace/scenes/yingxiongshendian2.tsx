import { Actions, Button, GrowingDialog } from '#kit';
import { Returns } from '#scenes/_returns';

/** What comes back, and the last question. */
export default (
  <GrowingDialog title="确认" titleVar="labTitle">
    <box x={85} width={470} height={68}>
      <richText var="htmlDesc" width={470} height={68} textAlign="center" />
      <Button var="btnClose" skin="btn-close" right={-72} top={-96} />
    </box>
    <Returns />
    <Actions x={85} width={470}>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnDone" label="确定" />
    </Actions>
  </GrowingDialog>
);
