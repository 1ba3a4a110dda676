import { GradeGiftCell } from '#classes';
import { place, Stakes, whole } from '#kit';

/** What a grade or a place gives. */
export const gift = ({ badge = false }: { badge?: boolean } = {}) => (
  <GradeGiftCell width={678} height={104}>
    <picture skin="row" {...whole} />
    {badge && <picture name="imgBadge" {...place(18, 20, 64, 64)} />}
    <label name="labLevName" {...place(badge ? 92 : 24, 32, 160, 40)} size="name" bold />
    <Stakes name="listRwd" side={76} count={5} x={248} y={14} />
  </GradeGiftCell>
);
