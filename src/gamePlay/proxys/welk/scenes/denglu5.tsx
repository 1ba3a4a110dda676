/*
 * Lays out the form for a new account: three fields, each with a tip below that `RegIDManager`
 * shows and colours by its `var` name.
 */
import { Actions, Button } from '#kit';
import { Sheet } from '#src/game/orv/login/scenes/_dialogs.tsx';

/** Says below a field what it takes. */
const Tip = ({ name, text }: { name: string; text: string }) => (
  <label var={name} height={28} size="second" text={text} />
);

/**
 * The fields themselves see to the upper limit of 12 and to the kinds of characters. The lower
 * limit of 8 is tested in `RegIDManager`, so the tips' text, `maxChars` and `SHORTEST` have to
 * change together.
 */
export default (
  <box width={750} height={1334} top={0} bottom={0}>
    <Sheet title="注册账号">
      <textInput var="inID" skin="field" height={72} prompt="账号" restrict="a-zA-Z0-9" maxChars={12} />
      <Tip name="checkIDTip" text="8至12位字母或数字" />
      <textInput var="inPwd" skin="field" height={72} prompt="密码" restrict="a-zA-Z0-9" maxChars={12} password />
      <Tip name="checkPwdTip" text="8至12位字母或数字" />
      <textInput
        var="inPwdAgain"
        skin="field"
        height={72}
        prompt="再输一次密码"
        restrict="a-zA-Z0-9"
        maxChars={12}
        password
      />
      <Tip name="checkPwdAgainTip" text="与上面的密码一致" />
      <Actions>
        <Button var="btnReturn" kind="neutral" label="返回" />
        <Button var="btnRegNBind" label="注册并绑定" />
      </Actions>
    </Sheet>
  </box>
);
