import { Actions, Button, Choice, Dialog } from '#kit';

/** The button that a hurried finger finds again in the question that follows is the one that keeps the account. */
export default (
  <Dialog title="注销账号">
    <label
      wrap
      textAlign="left"
      text={
        '注销须知\n一、账号下全部角色、英雄和道具都会删除。\n二、未使用的货币不予退还。\n三、注销后无法找回，也无法恢复。\n四、同一账号再次登录会从头开始。'
      }
    />
    <Choice var="cAgree" label="我已阅读并接受注销须知" />
    <Actions>
      <Button var="btnDel" kind="negative" label="注销" />
      <Button var="btnClose" kind="neutral" label="再想想" />
    </Actions>
  </Dialog>
);
