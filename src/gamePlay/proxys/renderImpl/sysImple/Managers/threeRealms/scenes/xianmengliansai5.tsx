/*
 * Lays out a dialog with a scrolling list of days above a centred rich text. A row has the date
 * and weekday on its left and the race boxes on its right, all built by one helper from the names
 * it is given.
 */
import { ThreeRealmsSaiChengCell, ViewSwitcher } from '#classes';
import { PlacedDialog, place, whole } from '#kit';

/**
 * The label lies outside the view box, so the race name is drawn over the card whichever of the
 * two pictures is shown.
 */
const race = (box: string, view: string, name: string, x: number, width: number) => (
  <box name={box} {...place(x, 16, width, 60)}>
    <box name={view} {...whole}>
      <ViewSwitcher />
      <picture name="grey" skin="card" {...whole} width={width} height={60} />
      <picture name="noGrey" skin="card-dark" {...whole} width={width} height={60} />
    </box>
    <label name={name} {...whole} width={width} height={60} bold textAlign="center" />
  </box>
);

/**
 * The wide box spans 170 to 540, the same stretch as the two small ones (170 to 350 and 360 to
 * 540), so a row has room for one wide race or two small ones, not both.
 */
const day = (
  <ThreeRealmsSaiChengCell width={560} height={92}>
    <picture skin="row" {...whole} />
    <label name="timeDate" {...place(20, 14, 140, 34)} bold />
    <label name="timeWeek" {...place(20, 48, 140, 28)} size="second" tone="soft" />
    {race('oneBox', 'oneBox1', 'oneBoxName', 170, 370)}
    {race('box1', 'boxView1', 'box1Name', 170, 180)}
    {race('box2', 'boxView2', 'box2Name', 360, 180)}
  </ThreeRealmsSaiChengCell>
);

/** The race days of the season. */
export default (
  <PlacedDialog width={680} height={760} title="赛程">
    <box var="saiChengBox" {...place(60, 96, 560, 510)}>
      <list var="list" cell={day} scroll="vertical" gapY={10} {...whole} />
    </box>
    <richText var="html" {...place(60, 622, 560, 70)} size="second" textAlign="center" />
  </PlacedDialog>
);
