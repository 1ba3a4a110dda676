import { Actions, Amount, Button, Dialog } from '#kit';
import { Flip } from './_flip';

export default (
  <Dialog title="创建宗门">
    <textInput var="iName" skin="field" width={470} height={72} prompt="给宗门取个名字" maxChars={7} restrict="一-龥" />
    <textInput
      var="iNotice"
      skin="field"
      width={470}
      height={250}
      size="note"
      prompt="写一句宣言"
      maxChars={200}
      multiline
      textAlign="left"
    />
    <box width={470} height={232} flow="column" gap={8}>
      <Flip name="boxVerify" label="加入" />
      <Flip name="boxLevel" label="等级" />
      <Flip name="boxCP" label="战力" />
    </box>
    <Amount var="labCost" icon="coin-jade" text="0" />
    <Actions>
      <Button var="btnClose" kind="neutral" label="再想想" />
      <Button var="btnCreate" label="创建" />
    </Actions>
  </Dialog>
);
