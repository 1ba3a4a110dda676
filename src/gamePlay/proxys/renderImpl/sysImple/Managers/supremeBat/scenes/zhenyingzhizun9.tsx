/*
 * Lists the player's guesses in a scrolling panel, with a line of text for when there are none.
 * Each row shows stage and round, the two who met, and how the guess turned out.
 */
import { EditorImg, SupremeRcdCell, ViewSwitcher } from '#classes';
import { FullList, FullPanel, place, whole } from '#kit';
import { Met } from './_met';

/**
 * The outcome has its own box inside the result box, apart from the prize icon and count, so that
 * these can be hidden separately. Both players fit with equal margins: 24 on the left, and 374 +
 * 280 = 654 leaves 24 on the right.
 */
const guess = (
  <SupremeRcdCell width={678} height={166}>
    <picture skin="row" {...whole} />
    <label name="lblStage" {...place(24, 10, 120, 32)} size="name" bold />
    <label {...place(150, 12, 30, 28)} size="second" tone="soft" text="第" />
    <label name="lblRound" {...place(180, 12, 24, 28)} size="second" bold textAlign="center" />
    <label {...place(206, 12, 40, 28)} size="second" tone="soft" text="轮" />
    <box name="boxResult" {...place(400, 6, 260, 44)}>
      <box name="boxWon" {...place(0, 4, 110, 36)}>
        <ViewSwitcher />
        <label name="win" {...place(0, 0, 110, 36)} bold tone="gain" textAlign="right" text="猜中了" />
        <label name="lose" {...place(0, 0, 110, 36)} tone="off" textAlign="right" text="没猜中" />
      </box>
      <EditorImg name="imgIcon" {...place(130, 2, 40, 40)} />
      <label name="labIcon" {...place(178, 6, 70, 32)} bold />
    </box>
    <Met name="boxLeft" x={24} y={54} />
    <Met name="boxRight" x={374} y={54} />
  </SupremeRcdCell>
);

/** The player's guesses. */
export default (
  <FullPanel title="竞猜记录" coins={[]}>
    <box grow mouseThrough>
      <FullList empty="还没有猜过谁" emptyVar="imgNull" ink="cat" var="listRcd" cell={guess} gapY={10} {...whole} />
    </box>
  </FullPanel>
);
