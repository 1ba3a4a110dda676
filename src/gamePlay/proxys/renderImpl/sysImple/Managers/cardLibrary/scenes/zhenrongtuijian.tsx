/*
 * Lays out the recommended teams: tabs for the stage of the game, a list of teams, and a button
 * for the popular heroes.
 */
import { CardRecommBox } from '#classes';
import { Actions, Button, FullList, FullPanel, SubTabs } from '#kit';
import { recommendedHero } from './_recommendedHero';

/**
 * Six heroes fit exactly: 6 * 100 + 5 * 6 = 630. The description runs from y 216 to 326, past the
 * cell's height of 238, so it needs a taller row to be seen in full. imgClick covers the top 70,
 * which leaves the heroes from y 74 on free for their own taps.
 */
const team = (
  <CardRecommBox width={678} height={238}>
    <picture name="imgBack" skin="card" x={0} y={0} width={678} height={226} />
    <box name="imgClick" x={0} y={0} width={678} height={70} mouseEnabled />
    <label name="labName" x={28} y={16} width={500} height={40} size="title" brush />
    <picture name="imgArrow" skin="arrow-down" x={616} y={18} width={36} height={36} anchorX={0.5} anchorY={0.5} />
    <list name="listCard" x={24} y={74} width={630} height={134} columns={6} rows={1} gapX={6} cell={recommendedHero} />
    <box name="pContain" x={28} y={216} width={622} height={110}>
      <box name="vBox" x={0} y={0} width={622} height={110}>
        <richText name="htmlDesc" x={0} y={0} width={622} height={110} wrap />
      </box>
    </box>
  </CardRecommBox>
);

export default (
  <FullPanel title="推荐阵容" coins={[]}>
    <SubTabs var="tabType" items={['初入', '渐深', '巅峰', '对决']} />
    <FullList var="listTeam" cell={team} />
    <Actions>
      <Button var="btnHeroes" kind="mist" label="热门英雄" />
    </Actions>
  </FullPanel>
);
