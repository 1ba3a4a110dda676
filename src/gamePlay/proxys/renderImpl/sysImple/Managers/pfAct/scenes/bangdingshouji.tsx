/*
 * Binds a phone number in two steps that share one place. `boxVerify` takes the number and its
 * code; `boxGetRwd`, hidden at first, shows the bound number and hands out the reward.
 */
import { Actions, Button, Dialog, Row } from '#kit';
import rewardCell from '#scenes/rewardCell';

/**
 * Both boxes stretch over the same 372 of height, so one must be hidden while the other shows. The
 * fields accept digits only, up to 15 for the number and 8 for the code.
 */
export default (
  <Dialog title="绑定手机">
    <box height={372}>
      <box var="boxVerify" left={0} right={0} top={0} bottom={0} flow="column" gap={18}>
        <list var="listRwdPrev" cell={rewardCell} columns={4} gapX={16} height={88} />
        <textInput var="inPhoneNum" skin="field" height={72} prompt="请输入手机号码" restrict="0-9" maxChars={15} />
        <Row height={72} gap={14}>
          <textInput var="inVeriCode" skin="field" grow height={72} prompt="请输入验证码" restrict="0-9" maxChars={8} />
          <Button var="btnGetCode" kind="neutral" small width={200} label="获取验证码" />
        </Row>
        <Actions>
          <Button var="btnVerify" label="确认绑定" />
        </Actions>
      </box>
      <box var="boxGetRwd" left={0} right={0} top={0} bottom={0} flow="column" gap={24} visible={false}>
        <label size="name" textAlign="center" text="你已成功绑定手机：" />
        <label var="labPhone" size="head" bold tone="gain" textAlign="center" />
        <list var="listRwd" cell={rewardCell} columns={4} gapX={16} height={88} />
        <Actions>
          <Button var="btnGetRwd" kind="gold" label="领取奖励" />
        </Actions>
      </box>
    </box>
  </Dialog>
);
