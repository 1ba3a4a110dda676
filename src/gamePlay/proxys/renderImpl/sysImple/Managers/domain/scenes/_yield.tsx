import { MinuteCell, YieldCell } from '#classes';
import { place } from '#kit';

const parts = [
  <picture name="icon" {...place(0, 0, 36, 36)} />,
  <label name="num" {...place(42, 0, 110, 36)} bold tone="notice" />,
];

/** What a minute brings of something. */
export const yieldCell = (
  <YieldCell width={120} height={36}>
    {parts}
  </YieldCell>
);
/** The same on the dark valley. */
export const nextCell = (
  <YieldCell width={120} height={36} ground="ink">
    {parts}
  </YieldCell>
);
export const minuteCell = (
  <MinuteCell width={156} height={36}>
    {parts}
  </MinuteCell>
);
