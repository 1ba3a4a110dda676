import { SAGradeAttrCell } from '#classes';
import { whole } from '#kit';

/** A grade, and what it gives. */
export const gradeCell = (width: number) => (
  <SAGradeAttrCell width={width} height={104}>
    <picture skin="row" {...whole} />
    <picture name="imgCur" skin="row-selected" {...whole} visible={false} />
    <label name="labName" x={24} y={10} width={width - 48} height={32} size="name" bold />
    <richText name="htmlAttr" x={24} y={44} width={width - 48} height={54} wrap />
  </SAGradeAttrCell>
);
