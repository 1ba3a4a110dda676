/*
 * Lays out the question before a reset; SkillReset fills labReturn, imgWealth and labPrice and
 * listens to both buttons by their var names, so these must match there.
 */
import { EditorImg } from '#classes';
import { Actions, Button, Dialog } from '#kit';

export default (
  <Dialog title="重置绝学">
    <label width={470} size="name" textAlign="center" text="重置后返还全部绝学残页" />
    <label var="labReturn" width={470} height={60} tone="gain" bold textAlign="center" wrap />
    <hBox space={8} height={40}>
      <EditorImg var="imgWealth" width={36} height={36} />
      <label var="labPrice" size="name" bold height={36} />
    </hBox>
    <Actions>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnSure" label="重置" />
    </Actions>
  </Dialog>
);
