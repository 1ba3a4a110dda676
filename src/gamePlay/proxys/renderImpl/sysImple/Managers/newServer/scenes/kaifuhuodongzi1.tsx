import { EventPage, FullList, PackRow } from '#kit';

/** Packs of the day. */
export default (
  <EventPage>
    <FullList var="listRwd" cell={<PackRow />} gapY={12} />
  </EventPage>
);
