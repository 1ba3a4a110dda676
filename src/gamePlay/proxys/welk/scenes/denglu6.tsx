/*
 * Lays out the help for a forgotten password, with a row for each contact and one button to close
 * it.
 */
import { Actions, Button } from '#kit';
import { Sheet } from '#src/game/orv/login/scenes/_dialogs.tsx';

/**
 * `label` and `copy` are the `var` names of the two parts, not texts. `PwdHelpPanel` joins them in
 * pairs, `btnCopy1` with `labQQ1`, so another row needs a handler there.
 */
const Contact = ({ label, copy, text }: { label: string; copy: string; text: string }) => (
  <box height={72}>
    <label var={label} x={0} centerY={0} width={300} size="name" bold text={text} />
    <Button var={copy} kind="neutral" small right={0} centerY={0} width={140} label="复制" />
  </box>
);

export default (
  <box width={750} height={1334} top={0} bottom={0}>
    <Sheet title="忘记密码">
      <label size="second" wrap height={34} text="请带上账号，联系客服找回密码：" />
      <Contact label="labQQ1" copy="btnCopy1" text="800100200" />
      <Contact label="labQQ2" copy="btnCopy2" text="800100201" />
      <Actions>
        <Button var="btnConfirm" label="知道了" />
      </Actions>
    </Sheet>
  </box>
);
