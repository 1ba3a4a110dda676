import { FantasyBossBox, ModelBox } from '#classes';
import { Button, EventPage, FullList, place, RedDot, Row, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

const floor = (
  <FantasyBossBox width={678} height={150}>
    <picture skin="row" {...whole} />
    <box name="den" {...place(14, 12, 126, 126)} mouseEnabled={false}>
      <picture skin="card-dark" {...whole} />
      <box name="boxModel" {...place(63, 122, 1, 1)} scaleX={0.62} scaleY={0.62}>
        <ModelBox flip />
      </box>
    </box>
    <label name="lalFloor" {...place(152, 12, 180, 34)} size="name" bold />
    <picture name="imgKill" skin="ui/arena/matchWon.png" {...place(424, 38, 74, 74)} rotation={-8}>
      <label {...whole} size="big" brush color="#FFF5E4" textAlign="center" text="破" />
    </picture>
    <list name="listItem" {...place(158, 50, 300, 88)} columns={3} gapX={12} cell={rewardCell} />
    <Button name="btnGet" kind="gold" small x={510} y={39} label="查看">
      <RedDot quiet name="imgDot" />
    </Button>
  </FantasyBossBox>
);

/** Floors of the dream. */
export default (
  <EventPage>
    <FullList var="listFloor" cell={floor} gapY={12} />
    <Row height={72} gap={14}>
      <label width={70} tone="soft" text="猎妖功" />
      <label var="labNum" grow size="name" bold />
      <Button var="btnShop" kind="mist" small label="兑换" hint="imgTipShop" />
    </Row>
  </EventPage>
);
