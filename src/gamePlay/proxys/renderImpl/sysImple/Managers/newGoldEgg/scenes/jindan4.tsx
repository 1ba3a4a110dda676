import { GoalPage, HeldItem } from '#kit';

/** What earns hammers. */
export default (
  <GoalPage>
    <HeldItem box="boxCount" picture="icon/hammer_672080.png" />
  </GoalPage>
);
