/*
 * Lays out the page of packs, where each row holds a nested list of places for chosen items.
 */
import { OptItemCell, OptPackCell } from '#classes';
import { EventPage, FullList, ItemBox, PackRow, whole } from '#kit';

/** A place in a pack. */
const place = (
  <OptItemCell width={78} height={78} mouseEnabled>
    <picture skin="cell-empty" {...whole} />
    <ItemBox name="ctn" side={78} />
    <picture name="imgAdd" skin="btn-plus" centerX={0} centerY={0} width={44} height={44} />
  </OptItemCell>
);

/**
 * `OptPackCell` finds `listPool` by this name and listens to its `select`. Three places fit its
 * width: 3 × 78 + 2 × 8 = 250 of 252.
 */
const pack = (
  <PackRow as={OptPackCell} height={242}>
    <label x={20} y={168} width={100} height={30} size="second" tone="soft" text="自己选" />
    <list name="listPool" cell={place} columns={3} gapX={8} x={126} y={146} width={252} height={78} selectEnabled />
  </PackRow>
);

/** Packs with a choice. */
export default (
  <EventPage>
    <label free var="labDesc" x={290} y={146} width={170} height={28} size="note" ground="ink" outline="dark" />
    <FullList var="listGift" cell={pack} gapY={12} />
  </EventPage>
);
