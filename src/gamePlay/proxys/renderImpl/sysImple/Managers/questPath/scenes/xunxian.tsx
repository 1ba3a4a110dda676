/*
 * Lays out the event: the road with its finds, footprints and gifts on top, the recharge milestone
 * below it, and the day's tasks at the bottom. FINDS feeds two layers by the same index: the
 * pictures standing on the road and the gifts hanging over it, so a change in its order must match
 * the numbered roadFind pictures. Finds, gifts and prints are measured from the top of the road
 * picture and moved down by TOP. Nodes drawn later cover earlier ones, which is why the reeds come
 * last within the road.
 */
import { prints } from '#art/backdrop/roadWay';
import { FindGodCell, GodRoad, ModelBox, RoadFind } from '#classes';
import { ArtWords, Button, Caption, EventPlace, FullList, ItemBox, place, RedDot, RoundButton, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

/** Where the picture of the road begins. */
const TOP = 112;

/**
 * The two buttons and the label for a claimed task lie on the same spot at 512, 14, so the cell
 * has to show just one of them at a time. Renaming a child here means changing the cell's code
 * too, which finds its nodes by name.
 */
const task = (
  <FindGodCell width={678} height={100}>
    <picture skin="row" {...whole} />
    <box name="imgFront" {...place(14, 10, 80, 80)}>
      <box name="imgIcon" {...whole} />
    </box>
    <label name="condition" {...place(112, 34, 330, 32)} bold />
    <label name="step" {...place(400, 34, 90, 32)} bold tone="notice" />
    <Button name="gototask" kind="mist" small x={512} y={14} label="前往" />
    <Button name="btnBuy" kind="gold" small x={512} y={14} label="领取" />
    <label name="got" x={512} y={14} width={150} height={72} tone="off" textAlign="center" text="已领取" />
    <RedDot name="taskRD" right={4} top={2} />
  </FindGodCell>
);

/** What is found on the way, and where its gift hangs. */
const FINDS = [
  { foot: [118, 652], size: 0.8, gift: [156, 560, 68] },
  { foot: [290, 664], size: 0.9, gift: [310, 560, 68] },
  { foot: [470, 650], size: 0.9, gift: [478, 520, 72] },
  { foot: [640, 596], size: 0.9, gift: [640, 448, 76] },
  { foot: [200, 462], size: 0.7, gift: [200, 336, 76] },
  { foot: null, size: 1, gift: [566, 150, 92] },
] as const;

/**
 * The x and y of a gift are its centre, so half its side is taken off to get the corner. The
 * first, 156, 560 with side 68, is placed at 122 and 112 + 560 - 34 = 638. The caption is 120 wide
 * and centred in the same way, so it sticks out on both sides of a smaller gift. The icon takes no
 * mouse input, which leaves the tap to the RoadFind around it.
 */
const gifts = FINDS.map(({ gift: [x, y, side] }, i) => (
  <RoadFind name={`find${i}`} {...place(x - side / 2, TOP + y - side / 2, side, side)} mouseEnabled>
    <ItemBox name="icon" side={side} x={0} y={0} mouseEnabled={false} />
    <Caption name="labSteps" {...place(side / 2 - 60, -30, 120, 28)} size="second" />
    <picture name="got" skin="check-on" {...place(side / 2 - 18, side / 2 - 18, 36, 36)} visible={false} />
    <RedDot name="tip" />
  </RoadFind>
));

/** Seven days on the way to a god who waits with tea. */
export default (
  <EventPlace
    art="ui/road/roadMarsh.webp"
    high={720}
    sheet={800}
    help="btnIntro"
    living={
      <box {...whole} mouseThrough>
        <picture skin="ui/road/roadShrine.png" {...place(290, TOP + 128, 260, 200)} />
        {FINDS.map(
          ({ foot, size }, i) =>
            foot && (
              <picture
                skin={`ui/road/roadFind${i}.png`}
                {...place(foot[0] - 120 * size, TOP + foot[1] - 140 * size, 240 * size, 180 * size)}
              />
            ),
        )}
      </box>
    }
    scene={
      <GodRoad var="road" {...place(0, 0, 750, 800)} mouseThrough>
        <box name="prints" {...place(0, TOP, 750, 690)} mouseThrough>
          {prints.map(([x, y, turn], i) => {
            // Prints grow towards the viewer: 0.36 at y 300, 0.75 at y 490 and 1.14 at y 680. The
            // same size scales the shift of 7 up or down that alternates between even and odd
            // prints, so left and right steps stay in proportion. The height is scaled less than
            // the width, which makes a print lie flat on the ground.
            const size = 0.36 + ((y - 300) / 380) * 0.78;
            return (
              <picture
                skin="ui/road/roadPrint.png"
                {...place(Math.round(x - 30), Math.round(y - 24 + (i % 2 ? 7 : -7) * size), 60, 48)}
                anchorX={0.5}
                anchorY={0.5}
                rotation={Math.round(turn)}
                scaleX={size * 0.92}
                scaleY={size * 0.7}
              />
            );
          })}
        </box>
        <box name="player" {...place(60, 760, 1, 1)} scaleX={0.72} scaleY={0.72}>
          <ModelBox flip />
        </box>
        {/* Before the player, who walks past them. */}
        {gifts}
        <picture name="sign" skin="card-dark" {...place(250, 462, 236, 80)} ground="ink">
          <richText name="labFar" {...place(10, 8, 216, 36)} textAlign="center" />
          <label name="labHint" {...place(10, 46, 216, 26)} size="second" tone="soft" textAlign="center" />
        </picture>
        <picture skin="ui/road/roadReeds.png" {...place(0, 532, 750, 300)} mouseEnabled={false} />
      </GodRoad>
    }
    words={<ArtWords name="labWords" {...place(100, 84, 190, 90)} wrap />}
  >
    <RoundButton var="btnReward" picture="chest" label="足迹礼" ground="ink" x={646} y={134} dot="scoreRD" />
    <label {...place(640, 248, 60, 30)} size="second" bold outline="dark" ground="ink" text="足迹" />
    <label var="hadGetScore" {...place(690, 246, 56, 34)} size="name" bold ground="ink" tone="notice" outline="dark" />
    <picture skin="card-parchment" {...place(36, 832, 678, 100)} />
    <richText var="historyCharge" {...place(56, 846, 160, 34)} size="name" />
    <label var="step" {...place(56, 884, 160, 32)} bold tone="notice" />
    <list
      var="listRwd"
      {...place(210, 844, 300, 76)}
      columns={3}
      rows={1}
      gapX={10}
      scaleX={0.8}
      scaleY={0.8}
      cell={rewardCell}
    />
    <Button var="more" skin="btn-arrow" {...place(458, 852, 60, 60)}>
      <RedDot var="chargeRD" />
    </Button>
    <Button var="gotoCharge" small x={546} y={846} label="充值" />
    <Button var="mainget" kind="gold" small x={546} y={846} label="领取" />
    <box left={36} right={36} top={944} bottom={120} flow="column">
      <FullList var="listSteps" cell={task} gapY={8} empty="今天没有要做的事" />
    </box>
  </EventPlace>
);
