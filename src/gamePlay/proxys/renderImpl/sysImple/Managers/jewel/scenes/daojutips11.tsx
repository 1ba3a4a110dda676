/*
 * Lays out a tip in three parts: a type line with the owned count, a wrapped description, and a
 * row of three actions.
 */
import { Actions, Button, Row, Section, Tip, TipHead } from '#kit';

/**
 * Spread last on each button, so it wins over a size set before it; three of 156 and two gaps of
 * 16 take 500.
 */
const act = { small: true, width: 156 } as const;

/** The soul of a hero. */
export default (
  <Tip>
    <TipHead>
      <label var="labType" size="second" />
      <Row height={30} gap={10}>
        <label width={60} size="second" tone="soft" text="拥有" />
        <label var="labHave" grow size="second" bold />
      </Row>
    </TipHead>
    <Section var="boxDesc" pad={[6, 36, 10, 36]}>
      <richText var="labDesc" wrap height={62} />
    </Section>
    <Section var="boxUse" pad={[16, 36, 4, 36]}>
      <Actions gap={16}>
        <Button var="btnGetWay" kind="neutral" label="去获取" {...act} />
        <Button var="btnResolve" kind="mist" label="分解" {...act} />
        <Button var="btnComb" label="炼异宝" {...act} />
      </Actions>
    </Section>
  </Tip>
);
