/*
 * Puts up to three selectable rows into the shared `Encounter` frame, one below the other, each
 * with a label and a rich text.
 */
import { FRiftActionCell } from '#classes';
import { place, whole } from '#kit';
import { Encounter } from './_event';

/**
 * Three rows of 88 and two gaps of 12 give the list's height of 288; a change here needs one
 * there.
 */
const action = (
  <FRiftActionCell width={564} height={88} mouseEnabled>
    <picture skin="row" {...whole} />
    <label name="labAnswer" {...place(24, 24, 230, 40)} bold />
    <richText name="htmlGain" {...place(250, 28, 292, 32)} size="second" textAlign="right" />
  </FRiftActionCell>
);

/** A small wonder, and what can be done about it. */
export default (
  <Encounter title="神迹" height={660}>
    <list var="listAction" cell={action} columns={1} rows={3} gapY={12} selectEnabled {...place(63, 302, 564, 288)} />
  </Encounter>
);
