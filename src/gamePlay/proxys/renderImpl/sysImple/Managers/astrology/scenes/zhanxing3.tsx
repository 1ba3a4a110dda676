import { AstrologyWeekTaskCell } from '#classes';
import { EventPage, GoalList, GoalRow, PriceButton, place } from '#kit';

/** Seven lamps for seven nights. */
export default (
  <EventPage>
    <box height={80}>
      <label var="labCard" {...place(24, 20, 360, 40)} size="head" bold />
      <PriceButton var="btnBuy" x={440} y={0} width={220} label="30元" />
    </box>
    <GoalList var="listDay" cell={<GoalRow as={AstrologyWeekTaskCell} />} />
  </EventPage>
);
