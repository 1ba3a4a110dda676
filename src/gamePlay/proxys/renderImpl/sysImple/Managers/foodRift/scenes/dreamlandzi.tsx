/*
 * Puts a two by two grid of selectable answers into the shared `Encounter` frame, each drawn from
 * the `answer` template.
 */
import { FRiftAnswerCell } from '#classes';
import { place, whole } from '#kit';
import { Encounter } from './_event';

/**
 * Two cells and a gap of 16 fill the list's 564. `imgRight` stays hidden until it is switched on.
 */
const answer = (
  <FRiftAnswerCell width={274} height={76} mouseEnabled>
    <picture skin="row" {...whole} />
    <label name="labAnswer" {...place(20, 18, 200, 40)} bold />
    <picture name="imgRight" skin="check-on" {...place(222, 18, 40, 40)} visible={false} />
  </FRiftAnswerCell>
);

/** Somebody in the way asks something. */
export default (
  <Encounter title="拦路一问" height={540}>
    <list
      var="listAnswers"
      cell={answer}
      columns={2}
      rows={2}
      gapX={16}
      gapY={12}
      selectEnabled
      {...place(63, 302, 564, 164)}
    />
  </Encounter>
);
