import { GoalPage, place } from '#kit';

/** What there is to do around the boss. */
export default (
  <GoalPage>
    <box free var="boxCount" {...place(470, 152, 190, 48)} ground="ink">
      <picture skin="pill" {...place(0, 4, 180, 40)} />
      <picture skin="icon/spear_701133.png" {...place(6, 6, 36, 36)} />
      <label var="itemCount" {...place(50, 9, 120, 30)} bold />
    </box>
  </GoalPage>
);
