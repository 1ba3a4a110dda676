/*
 * Lays out a tip that describes the road's current buffs, a heading above a list.
 */
import { EscortBuffCell } from '#classes';
import { place, whole } from '#kit';

/**
 * One buff with its icon, name, time and text. Two cells of 115 fill the list's height of 230
 * exactly; a taller cell would cut off the second.
 */
const buff = (
  <EscortBuffCell width={540} height={115} ground="ink">
    <picture name="imgIcon" {...place(8, 18, 76, 76)} />
    <label name="labName" {...place(102, 8, 240, 32)} size="name" bold tone="notice" />
    <label name="labtime" {...place(380, 10, 150, 30)} size="second" bold textAlign="right" />
    <label name="labDesc" {...place(102, 44, 428, 62)} size="second" wrap />
  </EscortBuffCell>
);

/** What is different on the road now. */
export default (
  <box width={580} height={400} ground="ink">
    <picture name="backGround" skin="tip" {...whole} />
    <box name="head" {...place(0, 0, 580, 72)}>
      <label {...place(0, 20, 580, 40)} size="head" bold textAlign="center" text="路上光景" />
    </box>
    <box name="section" {...place(0, 72, 580, 230)}>
      <list var="listBuffs" {...place(20, 0, 540, 230)} cell={buff} />
    </box>
  </box>
);
