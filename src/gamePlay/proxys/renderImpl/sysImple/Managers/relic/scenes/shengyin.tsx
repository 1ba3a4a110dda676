import { EmblemAttrCell } from '#classes';
import { Actions, Button, Cost, Dialog, Progress, place } from '#kit';

const attr = (
  <EmblemAttrCell width={460} height={60}>
    <label name="labName" {...place(0, 0, 200, 30)} tone="soft" />
    <label name="labAttr" {...place(200, 0, 260, 30)} bold textAlign="right" />
    <Progress name="bar" x={0} y={34} width={460} />
  </EmblemAttrCell>
);

/** The emblem drawn on a relic. */
export default (
  <Dialog title="灵纹">
    <label var="labName" size="head" brush textAlign="center" />
    <label var="labDesc" textAlign="center" />
    <list var="listAttrs" cell={attr} width={460} height={204} gapY={12} />
    <box height={40}>
      <Cost named var="boxCost" centerX={0} y={0} />
    </box>
    <label var="labNeeds" size="second" tone="lack" textAlign="center" />
    <Actions>
      <Button var="btnClose" kind="neutral" label="关闭" />
      <Button var="btnUse" label="绘制" />
    </Actions>
  </Dialog>
);
