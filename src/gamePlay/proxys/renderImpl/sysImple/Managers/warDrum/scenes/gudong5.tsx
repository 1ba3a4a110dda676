import { EditorImg } from '#classes';
import { Actions, Button, GrowingDialog, place } from '#kit';
import { Returns } from '#scenes/_returns';

/** What comes back when a war drum begins anew. */
export default (
  <GrowingDialog title="提示" titleVar="labTitle">
    <richText var="htmltem" x={85} width={470} height={60} wrap textAlign="center" />
    <Returns />
    <box x={85} width={470} height={44}>
      <EditorImg var="imgItem" {...place(180, 2, 40, 40)} />
      <label var="labItem" {...place(230, 4, 120, 36)} size="name" bold />
    </box>
    <Actions x={85} width={470}>
      <Button var="btnClose" kind="neutral" label="取消" />
      <Button var="btnResolve" label="重置" />
    </Actions>
  </GrowingDialog>
);
