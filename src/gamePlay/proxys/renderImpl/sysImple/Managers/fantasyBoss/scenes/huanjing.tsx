import { FantasyBossBox } from '#classes';
import { Button, EventPage, FullList, place, RedDot, Row, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

const floor = (
  <FantasyBossBox width={678} height={150}>
    <picture skin="row" {...whole} />
    <label name="lalFloor" {...place(14, 12, 180, 34)} size="name" bold />
    <picture name="imgKill" skin="ui/arena/matchWon.png" {...place(424, 38, 74, 74)} rotation={-8}>
      <label {...whole} size="big" brush color="#FFF5E4" textAlign="center" text="破" />
    </picture>
    <list name="listItem" {...place(22, 50, 400, 88)} columns={4} gapX={12} cell={rewardCell} />
    <Button name="btnGet" kind="gold" small x={510} y={39} label="查看">
      <RedDot name="imgDot" />
    </Button>
  </FantasyBossBox>
);

/** Floors of the dream. */
export default (
  <EventPage>
    <FullList var="listFloor" cell={floor} gapY={12} />
    <Row height={72} gap={14}>
      <label width={120} tone="soft" text="猎妖功" />
      <label var="labNum" grow size="name" bold />
      <Button var="btnShop" kind="mist" small label="兑换" dot="imgTipShop" />
    </Row>
  </EventPage>
);
