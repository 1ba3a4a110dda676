import { Actions, Button, Dialog, whole } from '#kit';
import { gradeCell } from './_grade';

export default (
  <Dialog title="各阶">
    <box width={484} height={680}>
      <list var="listGrade" cell={gradeCell(484)} {...whole} gapY={10} scroll="vertical" />
      <picture var="imgTipMoreGrade" skin="arrow-down" centerX={0} bottom={-8} />
    </box>
    <Actions>
      <Button var="btnClose" kind="neutral" label="关闭" />
    </Actions>
  </Dialog>
);
