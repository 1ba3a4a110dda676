import { CoinIcon, MoreActCell } from '#classes';
import { Button, Cost, EventPage, FullList, GoalCount, place, Row, whole } from '#kit';
import itemCell from '#scenes/itemCell';

const goods = (
  <MoreActCell width={678} height={152}>
    <picture skin="row" {...whole} />
    <list name="listItem" {...place(20, 26, 100, 100)} columns={1} cell={itemCell} />
    <label name="prog" {...place(144, 26, 200, 34)} size="name" bold />
    <GoalCount name="progress" {...place(144, 66, 200, 32)} />
    <label name="limited" {...place(144, 102, 220, 28)} size="second" tone="soft" />
    <Cost name="cost" x={512} y={16} />
    <Button name="btnGet" kind="gold" small x={504} y={62} label="兑换" />
    <label name="receive" {...place(504, 40, 150, 72)} size="name" tone="off" textAlign="center" text="已换完" />
  </MoreActCell>
);

/** What draws unlock, and tickets are exchanged for. */
export default (
  <EventPage>
    <Row height={40} gap={12}>
      <label width={110} tone="soft" textAlign="right" text="已鸣钟" />
      <label var="labDraws" width={120} size="name" bold tone="notice" />
      <label grow tone="soft" textAlign="right" text="一声附一张红笺，持有" />
      <picture var="boxCost" width={36} height={36}>
        <CoinIcon _itemID={400001} />
      </picture>
      <label var="htmlHave" width={110} size="name" bold />
    </Row>
    <FullList var="lisgRwd" cell={goods} gapY={12} />
  </EventPage>
);
