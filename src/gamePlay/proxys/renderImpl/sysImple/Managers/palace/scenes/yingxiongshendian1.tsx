import { Actions, Button, GrowingDialog } from '#kit';
import { Returns } from '#scenes/_returns';

/** What the chosen heroes would give back. */
export default (
  <GrowingDialog title="可返还材料">
    <box x={85} width={470} height={34}>
      <label width={470} height={34} textAlign="center" text="所选英雄离开后，换回" />
      <Button var="btnClose" skin="btn-close" right={-72} top={-96} />
    </box>
    <Returns />
    <Actions x={85} width={470}>
      <Button var="btnDone" label="知道了" />
    </Actions>
  </GrowingDialog>
);
