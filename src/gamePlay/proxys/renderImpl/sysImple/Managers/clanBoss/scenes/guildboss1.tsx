import { BossHarmRow, GuildTop3Box } from '#classes';
import { FullList, RankedRow, RankingPanel } from '#kit';

export default (
  <RankingPanel title="伤害排名" as={GuildTop3Box}>
    <FullList var="listRank" cell={<RankedRow as={BossHarmRow} />} selectEnabled empty="" />
    <label
      var="labNull"
      free
      centerX={0}
      top={200}
      width={400}
      height={30}
      tone="off"
      textAlign="center"
      text="还没有人动手"
      visible={false}
    />
    <RankedRow var="boxMy" as={BossHarmRow} own />
  </RankingPanel>
);
