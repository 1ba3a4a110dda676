import { AstrologyTaskCell } from '#classes';
import { EventPage, GoalList, GoalRow } from '#kit';

/** What is to be done in the nights of the stars. */
export default (
  <EventPage>
    <GoalList var="listTask" cell={<GoalRow as={AstrologyTaskCell} />} />
  </EventPage>
);
