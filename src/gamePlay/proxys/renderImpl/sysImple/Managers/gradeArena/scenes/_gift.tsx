import { GradeGiftCell } from '#classes';
import { mineMark, place, Stakes, whole } from '#kit';

/** What a grade gives. */
export const gift = (
  <GradeGiftCell width={678} height={112}>
    <picture skin="row" {...whole} />
    {mineMark({ x: 92, y: 70, width: 84 })}
    <picture name="imgBadge" {...place(10, 18, 76, 76)} />
    <label name="labLevName" {...place(92, 36, 140, 40)} size="name" bold />
    <Stakes name="listRwd" side={78} count={5} x={232} y={17} />
  </GradeGiftCell>
);
