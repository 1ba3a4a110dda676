/*
 * Lays out the rewards by rank: a list of all places, and below it a card with the player's own
 * rank and four reward cells.
 */
import { Card, FullList, FullPanel, RankRewardRow, Row } from '#kit';
import rewardCell from '#scenes/rewardCell';

export default (
  <FullPanel title="排名奖励" coins={[]}>
    <FullList var="listRwd" cell={<RankRewardRow />} />
    <Card>
      <Row gap={16} height={92}>
        <label width={60} tone="soft" text="我的" />
        <label var="labMyRank" width={90} size="name" bold tone="notice" />
        <list var="listMyRwd" cell={rewardCell} columns={4} rows={1} gapX={12} width={388} />
      </Row>
    </Card>
  </FullPanel>
);
