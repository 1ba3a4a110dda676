/*
 * Lays out the dialog for the terms of joining: three Flip rows, for approval, level and power,
 * above buttons to go back, recruit or save.
 */
import { Actions, Button, Column, Dialog } from '#kit';
import { Flip } from './_flip';

export default (
  <Dialog title="入门条件">
    <Column width={470} gap={12}>
      <Flip name="boxVerify" label="加入" />
      <Flip name="boxLevel" label="等级" />
      <Flip name="boxCP" label="战力" />
    </Column>
    <Actions gap={10}>
      <Button var="btnClose" kind="neutral" small label="返回" />
      <Button var="btnRecruit" kind="mist" small label="招募" />
      <Button var="btnConfirm" small label="保存" />
    </Actions>
  </Dialog>
);
