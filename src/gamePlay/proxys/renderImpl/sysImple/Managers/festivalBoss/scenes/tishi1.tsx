import { Actions, Button, Dialog } from '#kit';

export default (
  <Dialog>
    <box width={470} height={110}>
      <picture skin="coin-jade" x={20} y={14} width={44} height={44} />
      <label var="labPrice" x={74} y={18} width={110} height={36} size="name" bold tone="notice" />
      <label var="labDesc" x={150} y={18} width={290} height={36} size="name" />
      <label var="labLeft" left={0} right={0} y={72} height={30} size="second" tone="soft" textAlign="center" />
    </box>
    <Actions>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnSure" label="确定" />
    </Actions>
    <Button free var="btnClose" skin="btn-close" right={10} top={30} />
  </Dialog>
);
