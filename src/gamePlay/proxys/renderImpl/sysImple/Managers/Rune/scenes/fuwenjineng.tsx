/*
 * Lays out a catalogue of skills: a tab for each of five qualities, a grid of skill cells and a
 * single button that closes it.
 */
import { ListedSkillCell, SkillGrid } from '#classes';
import { Actions, Button, FullList, SmallSheet, SubTabs } from '#kit';

/**
 * The mark label has the same box as the badge picture and comes after it, so its text stands on
 * the badge.
 */
const skill = (
  <ListedSkillCell width={155} height={158}>
    <picture skin="card" left={0} right={0} top={0} bottom={0} />
    <SkillGrid name="grid" x={32} y={14} width={90} height={90}>
      <picture name="icon" x={0} y={0} width={90} height={90} />
    </SkillGrid>
    <picture skin="badge" x={106} y={8} width={40} height={32} />
    <label name="mark" x={106} y={8} width={40} height={32} size="note" bold ground="ink" textAlign="center" />
    <label name="name" left={0} right={0} y={114} height={32} bold textAlign="center" />
  </ListedSkillCell>
);

/**
 * Four cells of 155 and three gaps of 19 make 677.
 */
export default (
  <SmallSheet title="符文技能" height={960}>
    <SubTabs var="tabQuality" gap={7} items={['凡品', '良品', '珍品', '灵品', '仙品']} />
    <FullList var="listSkill" cell={skill} columns={4} gapX={19} gapY={14} />
    <Actions>
      <Button var="btnSure" kind="neutral" label="关闭" />
    </Actions>
  </SmallSheet>
);
