import { Button, Fact, ItemBox, Row, Section, Tip } from '#kit';

/** Pieces of a weapon, and how far it is. */
export default (
  <Tip>
    <box name="head" height={170}>
      <ItemBox var="boxIcon" x={36} y={30} />
      <label var="labName" x={180} y={60} width={360} height={50} size="title" brush />
    </box>
    <Section var="boxDesc">
      <richText var="labDesc" width={508} height={30} size="second" tone="soft" />
    </Section>
    <Section var="boxState">
      <label tone="gilt" bold text="养成情况" />
      <Fact label="星级：" value="labStar" />
      <Fact label="觉醒：" value="labAwake" />
      <Fact label="碎片数量：" value="labCount" />
    </Section>
    <Section var="boxUse" pad={[14, 36, 4, 36]}>
      <box height={80}>
        <Row live centerX={0} y={0} gap={14}>
          <Button var="btnGetWay" kind="neutral" small label="来源" />
          <Button var="btnResolve" kind="mist" small label="分解" />
          <Button var="btnAlive" small label="合成" />
        </Row>
      </box>
    </Section>
  </Tip>
);
