/*
 * Lays out a drawer of other games, four to a row, with a button at its edge to slide it.
 */
import { OtherGameCell } from '#classes';
import { Button, TitlePlate } from '#kit';

const game = (
  <OtherGameCell width={100} height={132}>
    <picture name="icon" x={5} y={0} width={90} height={90} />
    <label name="labName" left={0} right={0} top={96} height={28} size="note" textAlign="center" />
  </OtherGameCell>
);

/**
 * Taps beside the plate fall through to what lies below. The button reaches from 528 to 600, past
 * the plate's edge at 560.
 */
export default (
  <box width={620} height={480} mouseThrough>
    <picture skin="dialog" x={0} y={0} width={560} height={480} mouseEnabled />
    <TitlePlate x={105} y={-10} width={350} height={66} text="渡口的其他船" />
    <list
      var="listGame"
      cell={game}
      x={74}
      y={92}
      width={412}
      height={310}
      columns={4}
      gapX={4}
      gapY={12}
      scroll="vertical"
      selectEnabled
    />
    <Button var="btnExpand" skin="entry-events" x={528} y={190} width={72} height={72} />
  </box>
);
