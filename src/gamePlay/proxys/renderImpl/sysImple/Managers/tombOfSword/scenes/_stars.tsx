/*
 * Building blocks for the tomb's scenes: a helper that turns four numbers into position props, an
 * item cell, and a progress box that lines up current value, slash and goal.
 */
import { GoalProgressComp } from '#classes';
import { ItemBox } from '#kit';

export const place = (x: number, y: number, width: number, height: number) => ({ x, y, width, height });

export const gift = (
  <box width={76} height={76}>
    <ItemBox name="ctn" side={76} />
  </box>
);

/** "12/30" */
export const Stars = ({ x, y }: { x: number; y: number }) => (
  <box name="boxProgress" {...place(x, y, 140, 32)}>
    <GoalProgressComp />
    <hBox x={0} y={0} height={32} space={2}>
      <label name="labCurrent" height={32} bold />
      <label height={32} text="/" />
      <label name="labGoal" height={32} />
    </hBox>
  </box>
);
