import { CoinIcon, CountComp, NianMonsterTaskBox } from '#classes';
import { EventPage, GoalList, GoalRow, place, whole } from '#kit';

/** What is to be done before the year is over. */
export default (
  <EventPage>
    <box height={48}>
      <label {...place(400, 8, 90, 32)} tone="soft" textAlign="right" text="持有" />
      <CountComp var="itemCount" {...place(500, 0, 170, 48)} ground="ink">
        <picture skin="pill" {...whole} />
        <picture name="icon" {...place(4, 4, 40, 40)}>
          <CoinIcon />
        </picture>
        <label name="count" {...place(50, 9, 110, 30)} bold />
      </CountComp>
    </box>
    <GoalList var="listTask" cell={<GoalRow as={NianMonsterTaskBox} />} />
  </EventPage>
);
