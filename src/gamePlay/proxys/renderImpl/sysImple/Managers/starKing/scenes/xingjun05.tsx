import { EditorImg } from '#classes';
import { Actions, Button, Dialog } from '#kit';

/** A lord whose seat is still empty. */
export default (
  <Dialog title="星君">
    <label var="typeName" width={470} tone="gilt" textAlign="center" />
    <EditorImg var="item" width={140} height={140} />
    <label var="labName" width={470} size="head" brush textAlign="center" />
    <label var="shuxing" width={470} size="second" tone="off" textAlign="center" />
    <label var="skillDes" width={470} height={70} size="second" textAlign="center" wrap />
    <box width={470} height={44}>
      <picture skin="pill" centerX={0} width={220} height={44} />
      <label var="num" left={0} right={0} centerY={0} bold ground="ink" textAlign="center" />
    </box>
    <label var="LabelTips" width={470} size="second" tone="soft" textAlign="center" />
    <Actions>
      <Button var="btnClose" kind="neutral" label="关闭" />
      <Button var="btnAlive" label="前往激活" />
    </Actions>
  </Dialog>
);
