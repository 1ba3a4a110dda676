/*
 * Lays out the event page: a list of conversions, each with the heroes it takes on the left and
 * the hero it gives on the right, and a gift button that starts hidden. Controls inside a cell go
 * by `name`, those of the page by `var`.
 */
import { CardConvertItemBox, CardConvertManBox } from '#classes';
import { Button, EventPage, FullList, ItemBox, whole } from '#kit';

const item = (
  <CardConvertItemBox width={92} height={92} mouseEnabled>
    <picture skin="cell-empty" {...whole} />
    <ItemBox name="ctn" side={92} />
    <picture name="imgAdd" skin="btn-plus" centerX={0} centerY={0} width={50} height={50} visible={false} />
  </CardConvertItemBox>
);

/**
 * Four cells fit the cost list: 4 * 92 + 3 * 10 = 398 of its 404.
 */
const conversion = (
  <CardConvertManBox width={678} height={210}>
    <picture skin="card" {...whole} />
    <list name="listCost" cell={item} columns={4} gapX={10} x={20} y={20} width={404} height={92} />
    <picture skin="arrow-up" x={450} y={44} width={44} height={44} rotation={90} anchorX={0.5} anchorY={0.5} />
    <list name="listAimCard" cell={item} columns={1} x={520} y={20} width={92} height={92} />
    <richText name="labRestNum" x={24} y={140} width={300} height={34} />
    <Button name="btnBuy" kind="neutral" small right={20} y={130} width={180} label="兑换" />
  </CardConvertManBox>
);

/** Heroes for a hero. */
export default (
  <EventPage>
    <FullList var="listConvert" cell={conversion} gapY={14} />
    <Button free var="btnGift" kind="mist" small right={14} top={134} label="礼包" visible={false} />
  </EventPage>
);
