/*
 * Lays out the bond tip: power at the head, base attributes in two columns, then a scrolling list
 * of partners' skills or a notice that there are none. `AttrTipJiBan` fills the lists and switches
 * the sections.
 */
import { AttrCellSkill } from '#classes';
import { ItemBox, Section, Tip } from '#kit';
import attrCell from '#scenes/attrCell';
import { Power } from './_parts';

/**
 * `labDesc` stays hidden and only lends its width to the rich text that `AttrCellSkill` puts into
 * `panelHtml`; keep the two equally wide.
 */
const skill = (
  <AttrCellSkill width={508} height={150} ground="ink">
    <picture skin="card-dark" left={0} right={0} top={0} bottom={0} />
    <ItemBox name="card" side={96} x={16} y={26} />
    <label name="labName" x={128} y={14} width={260} size="name" bold />
    <label name="labLv" x={400} y={14} width={90} tone="soft" textAlign="right" />
    <label name="labDesc" x={128} y={48} width={364} height={90} visible={false} />
    <panel name="panelHtml" x={128} y={48} width={364} height={90} scroll="vertical" />
  </AttrCellSkill>
);

export default (
  <Tip>
    <Power />
    <Section var="boxBase">
      <label tone="gilt" bold text="基础属性" />
      <list var="listBaseAttr" cell={attrCell} columns={2} gapX={12} gapY={4} width={508} height={72} />
    </Section>
    <Section var="boxSkills">
      <label tone="gilt" bold text="羁绊技能" />
      <list var="listAttr" scroll="vertical" cell={skill} gapY={12} width={508} height={312} />
    </Section>
    <Section var="boxNone">
      <label tone="off" textAlign="center" text="暂无羁绊技能" />
    </Section>
  </Tip>
);
