import { GoalPage, place } from '#kit';

/** Footprints in the hills. */
export default (
  <GoalPage>
    <box free var="boxCount" {...place(470, 92, 190, 48)} ground="ink">
      <picture skin="pill" {...place(0, 4, 180, 40)} />
      <picture skin="icon/staff_670160.png" {...place(6, 6, 36, 36)} />
      <label var="itemCount" {...place(50, 9, 120, 30)} bold />
    </box>
  </GoalPage>
);
