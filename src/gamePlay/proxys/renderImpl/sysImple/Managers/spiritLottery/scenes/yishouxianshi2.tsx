import { ZenSpiritWorldTaskBox } from '#classes';
import { EventPage, FullList, GoalRow, HeldItem } from '#kit';

/** What earns incense. */
export default (
  <EventPage>
    <FullList var="listTask" cell={<GoalRow as={ZenSpiritWorldTaskBox} />} gapY={12} />
    <HeldItem picture="icon/potion_672400.png" />
  </EventPage>
);
