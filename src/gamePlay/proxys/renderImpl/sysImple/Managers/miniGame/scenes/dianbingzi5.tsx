import { Actions, Button, Dialog } from '#kit';

/** A run that ended too early. */
export default (
  <Dialog title="人散了">
    <box var="boxEff" width={120} height={90} />
    <label width={470} height={36} textAlign="center" text="雾里再等等，他们会回来的" />
    <Actions>
      <Button var="btnClose" kind="neutral" label="从头来过" />
      <Button var="btnAgain" label="再跑一次" />
    </Actions>
  </Dialog>
);
