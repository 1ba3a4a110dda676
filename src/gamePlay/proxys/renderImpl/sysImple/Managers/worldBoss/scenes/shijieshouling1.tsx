import { GoalPage, HeldItem } from '#kit';

/** What there is to do around the boss. */
export default (
  <GoalPage>
    <HeldItem box="boxCount" picture="icon/spear_701133.png" />
  </GoalPage>
);
