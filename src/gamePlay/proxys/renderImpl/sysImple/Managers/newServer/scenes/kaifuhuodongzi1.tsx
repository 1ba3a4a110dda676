import { EventPage, FullList, PackRow } from '#kit';

/** Packs of the day. */
export default (
  <EventPage>
    <FullList var="listRwd" cell={<PackRow width={678} />} gapY={12} />
  </EventPage>
);
