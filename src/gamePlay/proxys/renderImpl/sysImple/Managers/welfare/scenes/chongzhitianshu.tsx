import { WealLeapBox } from '#classes';
import { Banner, GoalList, GoalRow, Page } from '#kit';

/** Gifts for days with a payment. */
export default (
  <Page gap={14}>
    <Banner art="market_4001" title="连日充值" words="来过的日子，一天也没落下。">
      <label var="labDays" x={28} y={136} width={350} height={32} size="name" bold tone="notice" />
    </Banner>
    <GoalList var="listRwd" cell={<GoalRow as={WealLeapBox} />} />
  </Page>
);
