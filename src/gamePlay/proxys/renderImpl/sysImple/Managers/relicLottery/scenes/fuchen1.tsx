import { RelicSkinLotteryTaskBox } from '#classes';
import { EventPage, GoalList, GoalRow, HeldItem } from '#kit';

/** What earns feathers. */
export default (
  <EventPage>
    <GoalList var="listTask" cell={<GoalRow as={RelicSkinLotteryTaskBox} />} />
    <HeldItem picture="icon/feather_672420.png" />
  </EventPage>
);
