/*
 * Lays out the inscription tip: level and score in the head, then sections for attributes, skills
 * and operations. GraphTips hides a section that has nothing to show, and within the last one it
 * picks the buttons that suit where the inscription stands.
 */
import { Button, Row, Section, Tip, TipHead } from '#kit';
import attrCell from '#scenes/attrCell';

/**
 * The name takes the first 36, and the description the 64 below it, where longer text wraps.
 */
const skill = (
  <box width={508} height={104} ground="ink">
    <label name="name" x={0} y={0} width={360} size="name" bold tone="notice" />
    <richText name="desc" x={0} y={36} width={508} height={64} wrap />
  </box>
);

/**
 * Content of 508 and side pads of 36 make the padded sections 580 wide. Two attribute columns with
 * a gap of 12 leave 248 for each.
 */
export default (
  <Tip>
    <TipHead>
      <box height={30}>
        <label x={0} y={0} width={50} size="second" text="等级" />
        <label var="labLev" x={54} y={0} width={80} size="second" bold text="1" />
      </box>
      <box height={30}>
        <label x={0} y={0} width={50} size="second" text="评分" />
        <label var="labCP" x={54} y={0} width={120} size="second" bold text="0" />
      </box>
    </TipHead>
    <Section var="boxAttr">
      <list var="listAttr" cell={attrCell} columns={2} gapX={12} width={508} height={36} />
    </Section>
    <Section var="boxSkill" pad={[12, 36, 4, 36]}>
      <list var="listSkill" cell={skill} width={508} height={104} />
    </Section>
    <Section var="boxOper" pad={[16, 36, 4, 36]}>
      <box height={72}>
        <Row live var="boxButtons" centerX={0} gap={20}>
          <Button var="btnDrop" small kind="neutral" label="卸下" />
          <Button var="btnTake" small kind="neutral" label="更换" />
          <Button var="btnAct" small kind="neutral" label="分解" />
          <Button var="btnUP" small label="升级" />
        </Row>
      </box>
    </Section>
  </Tip>
);
