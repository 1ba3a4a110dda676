import { Actions, Button, Cost, Dialog } from '#kit';

export default (
  <Dialog title="改名">
    <textInput
      var="txtName"
      skin="field"
      height={72}
      size="name"
      prompt="请输入新名字"
      restrict="a-zA-Z0-9*一-龥"
      width={470}
    />
    <box width={470} height={40}>
      <label var="labFree" left={0} right={0} centerY={0} tone="gain" textAlign="center" text="首次改名免费" />
      <Cost named var="boxCost" centerX={0} y={0} />
    </box>
    <Actions>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnDone" label="确定" />
    </Actions>
  </Dialog>
);
