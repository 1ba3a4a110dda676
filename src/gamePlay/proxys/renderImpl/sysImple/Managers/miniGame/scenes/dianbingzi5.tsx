import { Actions, Button, Dialog, place } from '#kit';

/** A run that ended too early. */
export default (
  <Dialog title="人散了">
    <box width={470} height={128}>
      <picture skin="ui/mini/doorRun.webp" {...place(-4, 0, 478, 126)} />
      <box var="boxEff" {...place(175, 20, 120, 90)} />
    </box>
    <label width={470} height={36} textAlign="center" text="雾里再等等，他们会回来的" />
    <Actions>
      <Button var="btnClose" kind="neutral" label="从头来过" />
      <Button var="btnAgain" label="再跑一次" />
    </Actions>
  </Dialog>
);
