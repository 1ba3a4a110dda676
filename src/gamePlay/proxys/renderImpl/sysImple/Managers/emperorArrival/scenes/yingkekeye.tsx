import { GoalPage, HeldItem } from '#kit';

/** What is to be done before a guest comes. */
export default (
  <GoalPage>
    <HeldItem />
    <label var="labTips" height={28} size="second" tone="soft" textAlign="center" text="课业所得的帖子，都能拿来敲门" />
  </GoalPage>
);
