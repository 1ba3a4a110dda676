import { EventPage, FullList } from '#kit';
import { PreCardDay } from './_preCardDay';

/** What the days with a new hero bring. */
export default (
  <EventPage>
    <FullList var="listRwd" columns={4} gapX={20} gapY={24} cell={<PreCardDay large />} />
  </EventPage>
);
