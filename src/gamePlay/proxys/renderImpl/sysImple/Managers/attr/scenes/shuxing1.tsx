/*
 * Lays out the attribute tip: power at the head, then sections for base attributes, other
 * attributes, an empty notice and a description. Each section has its own `var`, so that `AttrTip`
 * can show or hide it separately.
 */
import { Section, Tip } from '#kit';
import attrCell from '#scenes/attrCell';
import { Power } from './_parts';

export default (
  <Tip>
    <Power />
    <Section var="boxBase">
      <label tone="gilt" bold text="基础属性" />
      <list var="listBaseAttr" cell={attrCell} columns={2} gapX={12} gapY={4} width={508} height={72} />
    </Section>
    <Section var="boxOther">
      <label tone="gilt" bold text="其他属性" />
      <list var="listAttr" scroll="vertical" cell={attrCell} columns={2} gapX={12} gapY={4} width={508} height={148} />
    </Section>
    <Section var="boxNone">
      <label tone="off" textAlign="center" text="暂无属性加成" />
    </Section>
    <Section var="boxDesc">
      <label var="labDesc" size="second" tone="soft" textAlign="center" />
    </Section>
  </Tip>
);
