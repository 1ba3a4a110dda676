import { GoalPage, HeldItem } from '#kit';

/** Footprints in the hills. */
export default (
  <GoalPage>
    <HeldItem />
  </GoalPage>
);
