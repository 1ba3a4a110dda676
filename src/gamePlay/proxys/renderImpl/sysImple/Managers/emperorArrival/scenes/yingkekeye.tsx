import { CoinIcon } from '#classes';
import { GoalPage, place } from '#kit';

/** What is to be done before a guest comes. */
export default (
  <GoalPage>
    <box free var="itemCount" {...place(286, 138, 150, 44)} ground="ink">
      <picture skin="pill" {...place(0, 0, 150, 44)} />
      <picture var="imgItem" {...place(6, 4, 36, 36)}>
        <CoinIcon />
      </picture>
      <label var="labCount" {...place(52, 7, 90, 30)} bold />
    </box>
    <label var="labTips" height={28} size="second" tone="soft" textAlign="center" text="课业所得的帖子，都能拿来敲门" />
  </GoalPage>
);
