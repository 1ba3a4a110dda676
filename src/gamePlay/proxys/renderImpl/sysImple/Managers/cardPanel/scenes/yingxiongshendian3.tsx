/*
 * Lays out a tip in four stacked sections: a head with the hero's card, name and power, then
 * attributes, skills, and the skills that come with stars. Apart from a few fixed captions it
 * holds no data; a panel fills the fields and lists by name.
 */
import { SkillGrid } from '#classes';
import { Button, ItemBox, Section, Tip } from '#kit';
import { AttrRow } from './_attrRow';

/**
 * Both skill lists share this cell, so a change here shows in each. The label is wider than the
 * cell to give long names room: from -6 to 126, it sticks out by 6 on either side of the 120.
 */
const skill = (
  <SkillGrid width={120} height={124}>
    <picture skin="cell-purple" x={16} y={0} width={88} height={88} />
    <picture name="icon" x={24} y={8} width={72} height={72} mouseEnabled />
    <label name="name" x={-6} width={132} y={92} height={28} ground="ink" size="second" textAlign="center" />
  </SkillGrid>
);

/** A hero that is only recommended. */
export default (
  <Tip>
    <Section var="boxHead" flow={undefined} height={176}>
      <picture skin="tip-head-purple" x={2} y={2} width={576} height={172} />
      <ItemBox var="boxCard" x={30} y={26} side={120} />
      <label var="labName" x={172} y={28} width={270} size="head" bold />
      <label var="labType" x={172} y={76} width={120} size="second" />
      <label var="labQua" x={250} y={76} width={120} size="second" tone="soft" />
      <label x={172} y={112} width={60} tone="soft" text="战力" />
      <label var="labCP" x={226} y={110} width={240} size="name" bold tone="gilt" />
      <Button var="btnClose" skin="btn-close" right={16} top={14} />
    </Section>
    <Section var="boxAttrs" flow={undefined} height={170}>
      <list var="listAttr" cell={AttrRow} columns={2} x={36} y={12} width={508} height={146} gapX={20} gapY={6} />
    </Section>
    <Section var="boxSkills" flow={undefined} height={140}>
      <list var="listSkill" cell={skill} columns={3} x={36} y={4} width={508} height={124} />
    </Section>
    <Section var="boxUpStarSkill" flow={undefined} height={190}>
      <label x={36} y={8} width={300} tone="gilt" bold text="升星技能" />
      <list var="listSkill2" cell={skill} columns={3} x={36} y={50} width={508} height={124} />
    </Section>
  </Tip>
);
