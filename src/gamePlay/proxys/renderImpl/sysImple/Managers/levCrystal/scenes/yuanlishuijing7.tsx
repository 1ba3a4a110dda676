import { DisplayHBox } from '#classes';
import { Button, Dialog, FullList } from '#kit';
import heroCell from '#scenes/heroCell';

/** Heroes for the crystal. */
export default (
  <Dialog title="选择英雄">
    <box flow="column" width={430} height={560}>
      <FullList var="listCard" cell={heroCell} columns={3} selectEnabled empty="" />
      <label
        var="labNoCardTip"
        free
        left={0}
        right={0}
        top={220}
        height={60}
        tone="off"
        textAlign="center"
        text="没有符合条件的英雄"
      />
    </box>
    <box height={80}>
      <DisplayHBox centerX={0} y={0} space={30} _align="middle">
        <Button var="btnCancel" kind="neutral" label="取下" />
        <Button var="btnDone" label="确定" />
      </DisplayHBox>
    </box>
  </Dialog>
);
