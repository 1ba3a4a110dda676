import { ZenSpiritWorldTaskBox } from '#classes';
import { EventPage, GoalList, GoalRow, HeldItem } from '#kit';

/** What earns incense. */
export default (
  <EventPage>
    <GoalList var="listTask" cell={<GoalRow as={ZenSpiritWorldTaskBox} />} />
    <HeldItem id={672400} />
  </EventPage>
);
