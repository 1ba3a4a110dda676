import { BossTierRow } from '#classes';
import { Card, FullList, FullPanel, Row } from '#kit';
import rewardCell from '#scenes/rewardCell';

const tier = (
  <BossTierRow width={678} height={112}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <picture name="imgRank" skin="rank-1" x={40} y={26} width={60} height={60} />
    <label name="labRank" x={10} y={36} width={120} height={40} size="name" bold textAlign="center" />
    <list name="listItem" x={150} y={12} width={500} height={88} columns={5} gapX={12} cell={rewardCell} />
  </BossTierRow>
);

export default (
  <FullPanel title="排名奖励" coins={[]}>
    <FullList var="listRwd" cell={tier} />
    <Card>
      <Row gap={16} height={92}>
        <label width={60} tone="soft" text="我的" />
        <label var="labMyRank" width={90} size="name" bold tone="notice" />
        <list var="listMyRwd" cell={rewardCell} columns={4} rows={1} gapX={12} width={388} />
      </Row>
    </Card>
  </FullPanel>
);
