/*
 * Stacks the facts of a tip in sections: combat power, level and rank, then base, other and
 * conferred attributes. Each section has a var of its own, so code can reach it as a whole when
 * the thing shown has no such facts. The three attribute lists share one cell, and only the list
 * of other attributes scrolls.
 */
import { KnownAttrCell } from '#classes';
import { Row, Section, Tip } from '#kit';

/**
 * Two cells of 248 and a gap of 12 make the list width of 508. Two rows take 68 and four take 140,
 * the heights set below.
 */
const attr = (
  <KnownAttrCell width={248} height={32} ground="ink">
    <label name="labName" x={0} centerY={0} width={130} tone="soft" />
    <label name="labAttr" x={134} centerY={0} width={114} bold />
  </KnownAttrCell>
);

/** Attributes of a hero or of anything else, with their combat power. */
export default (
  <Tip>
    <Section var="boxCP" pad={[32, 36, 4, 36]}>
      <Row height={40} gap={12}>
        <label width={60} tone="soft" text="战力" />
        <label var="labCP" grow size="head" bold tone="notice" text="0" />
        <label var="labShenbing" width={120} tone="gilt" textAlign="right" text="神兵属性" />
      </Row>
    </Section>
    <Section var="boxIsCard">
      <Row height={34} gap={12}>
        <label width={60} tone="soft" text="等级" />
        <label var="labLv" width={172} bold />
        <label width={60} tone="soft" text="英阶" />
        <label var="lanJieJi" width={140} bold />
      </Row>
    </Section>
    <Section var="boxBase">
      <label tone="gilt" bold text="基础属性" />
      <list var="listBaseAttr" cell={attr} columns={2} gapX={12} gapY={4} width={508} height={68} />
    </Section>
    <Section var="boxOther">
      <label tone="gilt" bold text="其他属性" />
      <list var="listAttr" scroll="vertical" cell={attr} columns={2} gapX={12} gapY={4} width={508} height={140} />
    </Section>
    <Section var="boxConfer">
      <label tone="gilt" bold text="封神属性" />
      <list var="listConfer" cell={attr} columns={2} gapX={12} gapY={4} width={508} height={68} />
    </Section>
  </Tip>
);
