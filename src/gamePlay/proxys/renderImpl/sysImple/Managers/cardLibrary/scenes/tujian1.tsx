import { Amount, Button, Row, Section, Tip } from '#kit';

/** A hero's story, and what meeting the hero is worth. */
export default (
  <Tip>
    <Section pad={[30, 36, 10, 36]}>
      <label var="labTitle" size="head" bold tone="gilt" textAlign="center" />
    </Section>
    <Section flow={undefined} height={120}>
      <richText var="labDesc" x={36} y={10} width={508} height={90} wrap />
    </Section>
    <Section var="boxGet" pad={[20, 36, 0, 36]} gap={14}>
      <Row justify="center" gap={10} height={40}>
        <label width={120} tone="soft" textAlign="right" text="相识之礼" />
        <Amount var="labReward" />
      </Row>
      <Row justify="center">
        <Button var="btnGet" kind="gold" label="领取" dot="imgTip" />
      </Row>
    </Section>
  </Tip>
);
