/*
 * Lays out a scrolling list of event kinds, with a hidden arrow below it.
 */
import { AdventureEventCell } from '#classes';
import { PlacedDialog, place, whole } from '#kit';

/**
 * As wide as the list. Six rows of 104 with five gaps of 10 fill its height of 674 exactly.
 */
const kind = (
  <AdventureEventCell width={520} height={104}>
    <picture skin="row" {...whole} />
    <picture name="icon" {...place(24, 16, 72, 72)} />
    <label name="desc" x={118} centerY={0} width={384} wrap />
  </AdventureEventCell>
);

/** What can be met on the way. */
export default (
  <PlacedDialog width={640} height={860} title="沿途奇遇">
    <list var="listEvents" {...place(60, 100, 520, 674)} gapY={10} scroll="vertical" cell={kind} />
    <picture var="imgTipNext" skin="arrow-down" centerX={0} bottom={38} visible={false} />
  </PlacedDialog>
);
