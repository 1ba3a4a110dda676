/*
 * Lays out the skill sheet, where four tabs by level stand over a scrolling grid of skills, with
 * an arrow below it.
 */
import { SkillGrid } from '#classes';
import { Actions, Button, SmallSheet, SubTabs, whole } from '#kit';

/**
 * Four cells of 158 and three gaps of 14 make 674. The frame of 100 sits at 29 to be centred in
 * the cell.
 */
const skill = (
  <SkillGrid width={158} height={140} mouseEnabled>
    <picture skin="cell-purple" x={29} y={0} width={100} height={100} />
    <picture name="icon" x={39} y={10} width={80} height={80} />
    <label name="name" x={0} width={158} y={106} height={30} size="second" textAlign="center" />
  </SkillGrid>
);

export default (
  <SmallSheet title="神装技能" height={740}>
    <SubTabs var="tabSkill" items={['一级', '二级', '三级', '四级']} />
    <box grow>
      <list var="listSkill" cell={skill} {...whole} columns={4} gapX={14} gapY={12} scroll="vertical" />
      <picture var="imgMore" skin="arrow-down" centerX={0} bottom={-8} />
    </box>
    <Actions>
      <Button var="btnSure" kind="neutral" label="关闭" />
    </Actions>
  </SmallSheet>
);
