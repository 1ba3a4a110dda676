/*
 * Lays out the login with two boxes in the same place, one for guests and one for accounts, of
 * which `LoginManager` shows one at a time. The `var` names are the fields by which it finds the
 * parts, so they change together with the code there.
 */
import { Actions, Button } from '#kit';
import { Sheet } from '#src/game/orv/login/scenes/_dialogs.tsx';

/**
 * `boxUser` starts hidden so that the boxes don't overlap before the manager chooses. The label of
 * `btnReturnGuest` is only a first one, as each opening sets it anew. The `hitArea` of the tick
 * reaches well beyond its 44 by 44, over the words beside it, since that label has no click of its
 * own. `labForgotPwd` is a label as well and needs `mouseEnabled` to be tapped.
 */
export default (
  <box width={750} height={1334} top={0} bottom={0}>
    {/* What the channel shows behind the login; else it is the picture of loading. */}
    <picture var="imgBg" x={0} y={0} width={750} height={1334} />
    <Sheet title="登录">
      <box height={316}>
        <box var="boxGuest" left={0} right={0} top={0} bottom={0} flow="column" gap={20}>
          <label size="second" tone="soft" textAlign="center" text="游客编号" />
          <label var="labGuestID" size="name" bold textAlign="center" />
          <Actions>
            <Button var="btnLoginAsGuest" label="游客进入" />
          </Actions>
          <Actions>
            <Button var="btnRegBind" kind="neutral" label="注册账号" />
            <Button var="btnUserLogin" kind="neutral" label="账号登录" />
          </Actions>
        </box>
        <box var="boxUser" left={0} right={0} top={0} bottom={0} flow="column" gap={14} visible={false}>
          <textInput var="inputID" skin="field" height={72} prompt="账号" restrict="a-zA-Z0-9" />
          <textInput var="inputPwd" skin="field" height={72} prompt="密码" restrict="a-zA-Z0-9" password />
          <box height={48}>
            <checkBox
              var="checkRememberPwd"
              skin="check"
              x={4}
              y={2}
              width={44}
              height={44}
              hitArea={[-14, -14, 200, 72]}
            />
            <label x={60} centerY={0} width={150} size="second" text="记住密码" />
            <label
              var="labForgotPwd"
              right={0}
              centerY={0}
              width={160}
              size="second"
              tone="gain"
              textAlign="right"
              text="忘记密码？"
              mouseEnabled
            />
          </box>
          <Actions>
            <Button var="btnReturnGuest" kind="neutral" label="返回游客" />
            <Button var="btnLoginAsUser" label="登录" />
          </Actions>
        </box>
      </box>
    </Sheet>
  </box>
);
