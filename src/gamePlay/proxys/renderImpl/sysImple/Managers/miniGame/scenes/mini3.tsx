/*
 * Builds a riddle with a single row of three target cells above five cards that take taps. The
 * cards stand three in one row and two in the next, and a card's `chosen` frame is hidden at
 * first.
 */
import { EditorImg } from '#classes';
import { place, whole } from '#kit';
import { picture, Riddle } from './_riddle';

/**
 * The icon is centred: 13 + 84 + 13 fills the 110 of the cell.
 */
const target = (
  <box width={110} height={110}>
    <picture skin="cell-empty" {...whole} />
    <EditorImg name="icon" {...place(13, 13, 84, 84)} />
  </box>
);

/** The right ones of five are to be chosen. */
export default (
  <Riddle>
    <picture var="imgRes" {...picture} />
    <list var="listTarget" cell={target} columns={3} rows={1} gapX={20} {...place(165, 262, 370, 110)} />
    {[0, 1, 2, 3, 4].map((i) => (
      <box
        var={`box${i}`}
        {...place(i < 3 ? 130 + i * 155 : 207 + (i - 3) * 155, i < 3 ? 420 : 570, 130, 130)}
        mouseEnabled
      >
        <picture skin="card-parchment" {...whole} />
        <picture name="chosen" skin="cell-selected" {...place(-6, -6, 142, 142)} visible={false} />
        <EditorImg name="icon" {...place(15, 15, 100, 100)} />
      </box>
    ))}
  </Riddle>
);
