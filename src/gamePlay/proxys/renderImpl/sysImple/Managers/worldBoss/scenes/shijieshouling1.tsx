import { GoalPage, HeldItem } from '#kit';

/** What there is to do around the boss. */
export default (
  <GoalPage>
    <HeldItem />
  </GoalPage>
);
