import { VipNewGiftCell } from '#classes';
import { FullPanel, GoalList, GoalRow } from '#kit';

/** What each VIP level gives once. */
export default (
  <FullPanel title="等级礼包" coins={[]}>
    <GoalList var="listRwds" cell={<GoalRow as={VipNewGiftCell} />} />
    <picture var="imgTipDown" free skin="arrow-down" centerX={0} bottom={-34} />
  </FullPanel>
);
