import { GradeGiftCell } from '#classes';
import { mineMark, place, Stakes, whole } from '#kit';

/** What a grade or a place gives. */
export const gift = ({ badge = false }: { badge?: boolean } = {}) => (
  <GradeGiftCell width={678} height={112}>
    <picture skin="row" {...whole} />
    {mineMark({ x: badge ? 92 : 24, y: 70, width: 84 })}
    {badge && <picture name="imgBadge" {...place(10, 18, 76, 76)} />}
    <label name="labLevName" {...place(badge ? 92 : 24, 36, 140, 40)} size="name" bold />
    <Stakes name="listRwd" side={78} count={5} x={232} y={17} />
  </GradeGiftCell>
);
