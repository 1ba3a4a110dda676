import { ZhuwangTaskBox } from '#classes';
import { Button, PlacedDialog, place, Stakes } from '#kit';

const goal = (
  <ZhuwangTaskBox width={580} height={136}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <label name="labDesc" {...place(22, 12, 300, 32)} />
    <richText name="htmlDesc" {...place(22, 12, 300, 32)} />
    <label name="labPoint" {...place(330, 12, 76, 32)} bold textAlign="right" />
    <Stakes name="listItem" side={72} x={22} y={50} />
    <Button name="btnOper" small {...place(414, 32, 150, 72)} />
  </ZhuwangTaskBox>
);

/** The goals of the day. */
export default (
  <PlacedDialog width={700} height={1000} title="今日任务">
    <list var="listTask" cell={goal} scroll="vertical" gapY={12} x={60} top={96} bottom={70} width={580} />
  </PlacedDialog>
);
