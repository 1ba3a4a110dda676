/*
 * Lays out the orchard: living parts over a fixed picture, with the trees and controls below. The
 * peaches come from the spots table, while trees and prizes are cells repeated by listTree and
 * listRwd. Each spot becomes two nested boxes: the outer ones, box10 to box14, take the mouse, and
 * the inner ones, box0 to box4, have their origin on the spot. The first spot, 108 and 584, puts
 * its outer box at 46 and 466, and the inner offset of 62 and 118 leads back to 108 and 584.
 */
import { EffBox, ModelBox, PeachTreeCell } from '#classes';
import { Button, Caption, ItemBox, ModeFoot, ModePlace, place, RoundButton, whole } from '#kit';

/** Where the five peaches of a tree hang. */
const spots = [
  [108, 584],
  [206, 656],
  [466, 660],
  [590, 566],
  [686, 512],
] as const;

/**
 * Five of these side by side fill listTree, whose width of 750 is five cells of 150 without a gap.
 * imgDone and imgLock have the same place, so they would cover each other if both were shown.
 */
const tree = (
  <PeachTreeCell width={150} height={150} ground="ink">
    <picture name="imgNow" skin="nav-selected" {...place(6, 38, 138, 112)} />
    <picture name="imgTree" {...place(25, 0, 100, 100)} />
    <picture name="imgDone" skin="check-on" {...place(98, 62, 32, 32)} />
    <picture name="imgLock" skin="lock" {...place(98, 62, 32, 32)} />
    <picture name="imgGift" skin="chest" {...place(14, 52, 50, 50)} />
    <Caption name="labTree" {...place(0, 106, 150, 30)} size="second" />
  </PeachTreeCell>
);

/**
 * The box is as large as its item, so listRwd steps by 72 plus its gap of 8: the second prize
 * starts at 80.
 */
const prize = (
  <box width={72} height={72}>
    <ItemBox name="ctn" side={72} />
  </box>
);

/** An orchard: five peaches hang on each tree, and each has its guard. */
export default (
  <ModePlace
    title="蟠桃园"
    picture="ui/modes/peachGarden.webp"
    back="btnBack"
    fixed
    lower={0.45}
    living={
      <>
        <picture var="imgHalo" skin="ui/modes/peachHalo.webp" {...place(0, 0, 300, 300)} anchorX={0.5} anchorY={0.5} />
        {spots.map(([x, y], i) => (
          <box var={`box1${i}`} {...place(x - 62, y - 118, 124, 184)} mouseEnabled>
            <box var={`box${i}`} x={62} y={118} width={1} height={1}>
              <picture name="peach" {...place(-70, -130, 140, 200)} />
            </box>
          </box>
        ))}
        <box var="box5" x={0} y={0} width={1} height={1}>
          <picture var="imgFallen" skin="ui/modes/peachRipe.webp" {...place(-70, -130, 140, 200)} />
        </box>
        <box var="boxEffSmog" x={240} y={1000} width={1} height={1} scaleX={2.5} scaleY={2.5} mouseThrough>
          <EffBox _effID="1087" />
        </box>
        <picture skin="sign" {...place(116, 874, 250, 52)}>
          <label var="labStageName" {...whole} textAlign="center" />
        </picture>
        <box var="boxEffModel" x={590} y={990} width={1} height={1}>
          <ModelBox flip />
        </box>
        <box var="boxBubble" {...whole} mouseEnabled={false} />
        <box var="boxEffLevup" x={290} y={900} width={1} height={1} />
      </>
    }
  >
    <RoundButton var="btnRwd" picture="chest" label="树礼" dot="imgTipRwd" x={22} y={130} />
    <RoundButton var="btnReward" picture="entry-funds" label="桃园战令" dot="imgTipReward" x={644} y={130} />
    <RoundButton var="btnSupport" picture="entry-friends" label="援手" x={22} y={260} />
    <ModeFoot>
      <list var="listTree" cell={tree} columns={5} rows={1} gapX={0} {...place(0, 0, 750, 150)} mouseThrough />
    </ModeFoot>
    <box left={0} right={0} bottom={160} height={180} mouseThrough>
      <label var="labToday" outline="dark" {...place(66, 34, 290, 36)} textAlign="center" />
      <list var="listRwd" cell={prize} columns={5} rows={1} gapX={8} {...place(394, 0, 290, 72)} mouseThrough />
      <Button var="btnSweeping" kind="neutral" {...place(66, 84, 290, 80)} label="扫荡" />
      <Button var="btnPick" {...place(394, 84, 290, 80)} label="摘这一颗" />
      <label var="labTime" outline="dark" {...place(394, 106, 290, 36)} tone="soft" textAlign="center" />
    </box>
  </ModePlace>
);
