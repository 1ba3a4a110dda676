import { Actions, Button, Card, Dialog, Row } from '#kit';
import starMaterial from '#scenes/starMaterial';

/** A task before a hero's next star. */
export default (
  <Dialog title="星级任务">
    <label var="labDesc" tone="soft" textAlign="center" wrap height={60} />
    <box name="boxCost" height={152}>
      <list var="listCost" cell={starMaterial} columns={3} gapX={10} rows={1} centerX={0} y={0} width={401} />
    </box>
    <Card gap={6}>
      <Row var="boxLev" height={34} gap={12}>
        <label width={120} tone="soft" text="等级上限" />
        <label var="labLev1" grow size="name" bold tone="gain" />
      </Row>
      <box var="boxAttrUp" height={72}>
        <label x={0} y={0} width={120} height={34} tone="soft" text="升星后" />
        <label var="labAttrName" x={132} y={0} width={290} height={34} bold />
        <label var="labAttrUp" x={132} y={36} width={290} height={34} bold tone="gain" />
      </box>
    </Card>
    <Actions>
      <Button var="btnClose" kind="neutral" label="返回" />
      <Button var="btnSure" label="完成" />
    </Actions>
  </Dialog>
);
