import { Actions, Button, Column, Dialog } from '#kit';
import { Flip } from './_flip';

export default (
  <Dialog title="入门条件">
    <Column width={470} gap={12}>
      <Flip name="boxVerify" label="加入" />
      <Flip name="boxLevel" label="等级" />
      <Flip name="boxCP" label="战力" />
    </Column>
    <Actions>
      <Button var="btnRecruit" kind="mist" label="招募" />
      <Button var="btnConfirm" label="保存" />
    </Actions>
    <Column width={470} align="center">
      <Button var="btnClose" kind="neutral" small label="返回" />
    </Column>
  </Dialog>
);
