import { OpRwdGradeCell } from '#classes';
import { Actions, Button, Dialog, ItemBox } from '#kit';

const grade = (
  <OpRwdGradeCell width={470} height={124} mouseEnabled>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <picture name="selectBox" skin="row-selected" left={0} right={0} top={0} bottom={0} visible={false} />
    <ItemBox name="ctn" side={100} x={14} y={12} />
    <label name="labItem" x={134} y={26} width={320} height={36} size="name" bold />
    <label name="labGrade" x={134} y={64} width={320} height={30} size="second" tone="soft" />
  </OpRwdGradeCell>
);

export default (
  <Dialog title="选择奖励">
    <list var="listGrade" width={470} rows={3} gapY={12} scroll="vertical" selectEnabled cell={grade} />
    <Actions>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnSure" label="选它" />
    </Actions>
  </Dialog>
);
