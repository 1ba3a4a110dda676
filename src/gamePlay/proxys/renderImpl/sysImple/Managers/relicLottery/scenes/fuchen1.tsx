import { RelicSkinLotteryTaskBox } from '#classes';
import { EventPage, GoalList, GoalRow, HeldItem } from '#kit';

/** What earns feathers. */
export default (
  <EventPage>
    <GoalList var="listTask" cell={<GoalRow as={RelicSkinLotteryTaskBox} />} />
    <HeldItem id={672420} />
  </EventPage>
);
