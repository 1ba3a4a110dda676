import { DayChargeCell } from '#classes';
import { GoalList, GoalRow, Page } from '#kit';

export default (
  <Page gap={10}>
    <label var="labSum" height={30} tone="soft" />
    <GoalList var="listGift" cell={<GoalRow as={DayChargeCell} />} />
  </Page>
);
