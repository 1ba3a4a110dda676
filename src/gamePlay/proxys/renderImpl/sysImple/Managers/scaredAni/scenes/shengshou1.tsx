/*
 * Lays out the dialog that lists the grades: a scrolling column as wide as its box, with an arrow
 * at its foot.
 */
import { Actions, Button, Dialog } from '#kit';
import { gradeCell } from './_grade';

export default (
  <Dialog title="各阶">
    <box width={484} height={720}>
      <list var="listGrade" cell={gradeCell(484)} left={0} right={0} top={0} bottom={36} gapY={10} scroll="vertical" />
      <picture var="imgTipMoreGrade" skin="arrow-down" centerX={0} bottom={-4} />
    </box>
    <Actions>
      <Button var="btnClose" kind="neutral" label="关闭" />
    </Actions>
  </Dialog>
);
