/*
 * Lays out the ranking page, whose two tabs share one area: listRwd starts hidden, and the
 * player's own row is built like those of the list.
 */
import { BossHarmRow } from '#classes';
import { FullList, FullPanel, RankedRow, RankRewardRow, SubTabs } from '#kit';

export default (
  <FullPanel title="秘境排名" coins={[]}>
    <SubTabs var="tabRank" items={['伤害', '奖励']} />
    <FullList var="listRank" cell={<RankedRow as={BossHarmRow} />} empty="还没有人动手" ink="cat" />
    <RankedRow var="boxMy" as={BossHarmRow} own />
    <list
      var="listRwd"
      free
      left={0}
      right={0}
      top={90}
      bottom={0}
      scroll="vertical"
      gapY={10}
      cell={<RankRewardRow />}
      visible={false}
    />
  </FullPanel>
);
