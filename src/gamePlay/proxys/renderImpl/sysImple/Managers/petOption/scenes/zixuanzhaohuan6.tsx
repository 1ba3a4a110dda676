import { GoalPage, HeldItem } from '#kit';

/** Footprints in the hills. */
export default (
  <GoalPage>
    <HeldItem box="boxCount" picture="icon/flute_670160.png" />
  </GoalPage>
);
