import { EndlessRankBox, TopThreeRoleBox } from '#classes';
import { FullList, place, RankedRow, RankingPanel } from '#kit';

const row = {
  as: EndlessRankBox,
  score: 'labFloor',
  mouseEnabled: true,
  children: <label name="labLev" {...place(350, 46, 100, 28)} size="second" tone="soft" />,
};

/** Who came furthest. */
export default (
  <RankingPanel title="无尽排行" as={TopThreeRoleBox}>
    <FullList var="listRank" cell={<RankedRow {...row} />} gapY={8} empty="路上还没有别人" />
    <RankedRow var="boxMy" {...row} own />
  </RankingPanel>
);
