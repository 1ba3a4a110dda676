import { EventPage, PackGrid } from '#kit';

/** Packs of the day. */
export default (
  <EventPage>
    <PackGrid var="listRwd" />
  </EventPage>
);
