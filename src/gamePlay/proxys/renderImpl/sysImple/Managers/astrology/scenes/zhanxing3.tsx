import { AstrologyWeekTaskCell } from '#classes';
import { Button, EventPage, FullList, PriceButton, place, whole } from '#kit';
import itemCell from '#scenes/itemCell';

const night = (
  <AstrologyWeekTaskCell width={678} height={148}>
    <picture skin="row" {...whole} />
    <richText name="labReqDesc" {...place(22, 14, 450, 34)} />
    <list
      name="listItem"
      {...place(20, 50, 460, 86)}
      columns={5}
      gapX={8}
      scaleX={0.86}
      scaleY={0.86}
      cell={itemCell}
    />
    <Button name="btnOper" kind="gold" small x={506} y={38} label="领取" />
  </AstrologyWeekTaskCell>
);

/** Seven lamps for seven nights. */
export default (
  <EventPage>
    <box height={80}>
      <label var="labCard" {...place(24, 20, 360, 40)} size="head" bold />
      <PriceButton var="btnBuy" x={440} y={0} width={220} label="30元" />
    </box>
    <FullList var="listDay" cell={night} gapY={12} />
  </EventPage>
);
