import { FindGodCell } from '#classes';
import { Button, EventPage, FullList, Help, place, RedDot, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

const task = (
  <FindGodCell width={678} height={116}>
    <picture skin="row" {...whole} />
    <box name="imgFront" {...place(18, 12, 92, 92)}>
      <box name="imgIcon" {...whole} />
    </box>
    <label name="condition" {...place(130, 42, 330, 32)} />
    <label name="step" {...place(400, 42, 90, 32)} bold tone="notice" />
    <Button name="gototask" kind="mist" small x={510} y={22} label="前往" />
    <Button name="btnBuy" kind="gold" small x={510} y={22} label="领取" />
    <RedDot name="taskRD" right={10} top={10} />
  </FindGodCell>
);

/** The path, day by day. */
export default (
  <EventPage>
    <box height={92}>
      <picture skin="card" {...whole} />
      <picture skin="icon/boots_3401.png" {...place(20, 14, 64, 64)} />
      <label {...place(100, 30, 110, 34)} size="name" text="足迹" />
      <label var="hadGetScore" {...place(160, 24, 120, 44)} size="head" bold tone="notice" />
      <Button var="btnReward" kind="gold" small x={420} y={10} label="足迹礼">
        <RedDot var="scoreRD" />
      </Button>
      <Help var="btnIntro" {...place(590, 10, 72, 72)} />
    </box>
    <box height={168}>
      <picture skin="card" {...whole} />
      <richText var="historyCharge" {...place(22, 18, 300, 34)} size="name" />
      <label var="step" {...place(330, 18, 160, 34)} bold tone="notice" />
      <list var="listRwd" {...place(22, 64, 400, 92)} columns={4} gapX={12} cell={rewardCell} />
      <Button var="more" kind="mist" small x={510} y={10} label="全部">
        <RedDot var="chargeRD" />
      </Button>
      <Button var="gotoCharge" small x={510} y={86} label="充值" />
      <Button var="mainget" kind="gold" small x={510} y={86} label="领取" />
    </box>
    <FullList var="listSteps" cell={task} gapY={10} empty="今天没有要做的事" />
  </EventPage>
);
