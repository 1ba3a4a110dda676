import { EventPage, PackGrid } from '#kit';

/** Packs for somebody who has come back. */
export default (
  <EventPage>
    <PackGrid var="listRwds" />
    <picture free var="imgArrow" skin="arrow-down" centerX={0} bottom={-20} visible={false} />
  </EventPage>
);
