import { GoalPage, HeldItem } from '#kit';

/** What earns hammers. */
export default (
  <GoalPage>
    <HeldItem />
  </GoalPage>
);
