import { FRiftKillingRwdCell } from '#classes';
import { GoalDialog } from '#kit';

/** What those who have been woken give. */
export default <GoalDialog title="唤醒之礼" list="listRwds" as={FRiftKillingRwdCell} />;
