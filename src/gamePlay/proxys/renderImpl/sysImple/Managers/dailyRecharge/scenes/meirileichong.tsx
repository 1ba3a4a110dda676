import { DailyRechargeCell } from '#classes';
import { GoalList, GoalRow, Page } from '#kit';

/** Gifts for what was paid today, in the first days of a server. */
export default (
  <Page gap={10}>
    <label var="labSum" height={30} tone="soft" />
    <GoalList var="listGift" cell={<GoalRow as={DailyRechargeCell} />} />
  </Page>
);
