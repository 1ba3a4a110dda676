/*
 * Lays out a sheet for choosing skills: a row of two places on top, a longer list of skills below
 * it and one button to confirm. Both lists use cells of the same width in two columns, so their
 * edges line up.
 */
import { ChosenSkillCell, SelectRuneBox, SkillGrid } from '#classes';
import { Actions, Button, FullList, SmallSheet, whole } from '#kit';

/**
 * selectBox lies between the card and the content and starts hidden; the empty cell shows through
 * wherever the grid has no icon.
 */
const place = (
  <ChosenSkillCell width={332} height={104}>
    <picture skin="card" {...whole} />
    <picture name="selectBox" skin="row-selected" {...whole} visible={false} />
    <picture skin="cell-empty" x={16} y={12} width={80} height={80} />
    <SkillGrid name="grid" x={20} y={16} width={72} height={72}>
      <picture name="icon" x={0} y={0} width={72} height={72} />
    </SkillGrid>
    <label name="name" x={114} centerY={0} width={210} height={34} size="name" bold />
  </ChosenSkillCell>
);

/**
 * The check mark is two pictures in one spot: check-off stays, and chosen is laid over it when
 * visible.
 */
const skill = (
  <SelectRuneBox width={332} height={96} mouseEnabled>
    <picture skin="row" {...whole} />
    <SkillGrid name="grid" x={16} y={12} width={72} height={72}>
      <picture name="icon" x={0} y={0} width={72} height={72} />
    </SkillGrid>
    <label name="name" x={104} y={14} width={160} height={32} size="name" bold />
    <label name="words" x={104} y={52} width={170} height={28} size="second" />
    <picture skin="check-off" right={14} centerY={0} width={44} height={44} />
    <picture name="chosen" skin="check-on" right={14} centerY={0} width={44} height={44} visible={false} />
  </SelectRuneBox>
);

/**
 * Two cells of 332 and a gap of 14 make 678, the width of listPlace.
 */
export default (
  <SmallSheet title="选技能" height={980}>
    <list var="listPlace" cell={place} width={678} height={104} columns={2} gapX={14} selectEnabled />
    <FullList var="listSkill" cell={skill} columns={2} gapX={14} gapY={10} />
    <Actions>
      <Button var="btnSure" label="选好了" />
    </Actions>
  </SmallSheet>
);
