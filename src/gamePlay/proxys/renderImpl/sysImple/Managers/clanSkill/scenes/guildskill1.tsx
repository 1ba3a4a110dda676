import { Actions, Button, Dialog, Row } from '#kit';
import rewardCell from '#scenes/rewardCell';
import { Node } from './_node';

export default (
  <Dialog title="技能">
    <Row width={470} gap={20}>
      <Node level var="boxSkill" />
      <box grow height={150}>
        <label x={0} y={0} width={300} height={28} size="second" tone="soft" text="现在" />
        <richText var="htmlNow" x={0} y={30} width={316} height={100} wrap />
      </box>
    </Row>
    <box width={470} height={110}>
      <label x={0} y={0} width={300} height={28} size="second" tone="soft" text="下一级" />
      <richText var="htmlNext" x={0} y={30} width={470} height={80} wrap />
    </box>
    <list var="listCost" cell={rewardCell} columns={3} rows={1} gapX={14} width={300} />
    <Actions>
      <Button var="btnClose" kind="neutral" label="返回" />
      <Button var="btnUp" label="提升" repeats />
    </Actions>
  </Dialog>
);
