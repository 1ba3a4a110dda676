import { Actions, Button, Dialog } from '#kit';

/** Takes the text by which a friend shares a beast. */
export default (
  <Dialog title="助战口令">
    <label tone="soft" textAlign="center" text="把道友发来的邀请贴在这里" />
    <textInput var="inputName" skin="field" height={72} prompt="粘贴邀请" />
    <Actions>
      <Button var="btn_sure" label="前往" />
    </Actions>
  </Dialog>
);
