import { RelicSkinLotteryTaskBox } from '#classes';
import { EventPage, FullList, GoalRow, HeldItem } from '#kit';

/** What earns feathers. */
export default (
  <EventPage>
    <FullList var="listTask" cell={<GoalRow as={RelicSkinLotteryTaskBox} />} gapY={12} />
    <HeldItem picture="icon/feather_672420.png" />
  </EventPage>
);
