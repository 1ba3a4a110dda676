/*
 * Lays out the row for one grade at whatever width it is given, with its attributes in two
 * columns.
 */
import { SAGradeAttrCell } from '#classes';
import { place, StepWord, stepWay, WAY, whole } from '#kit';

const HEIGHT = 142;

/** A grade, and what it gives. */
export const gradeCell = (width: number) => {
  // 20 is kept left of the columns and 16 right of them, so the second one ends at width - 16.
  const half = (width - WAY - 36) / 2;
  return (
    <SAGradeAttrCell width={width} height={HEIGHT}>
      {stepWay({ height: HEIGHT })}
      <picture skin="row" {...whole} left={WAY} />
      <picture name="imgCur" skin="row-selected" {...whole} left={WAY} visible={false} />
      <label name="labName" x={WAY + 20} y={12} width={width - WAY - 140} height={32} size="name" bold />
      <StepWord right={20} y={14} />
      <richText name="htmlAttr" {...place(WAY + 20, 50, half, 84)} wrap />
      <richText name="htmlAttrRight" {...place(WAY + 20 + half, 50, half, 84)} wrap />
    </SAGradeAttrCell>
  );
};
