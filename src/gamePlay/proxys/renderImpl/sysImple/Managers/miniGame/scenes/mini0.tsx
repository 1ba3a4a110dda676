import { RiddleCell } from '#classes';
import { Button, ModePlace, place, RoundButton } from '#kit';
import rewardCell from '#scenes/rewardCell';

/** Where the lanterns hang, from the foot of the tree upwards. */
const HOOKS = [
  [116, 806],
  [216, 806],
  [534, 806],
  [634, 806],
  [694, 676],
  [596, 662],
  [498, 670],
  [252, 670],
  [154, 662],
  [56, 676],
  [56, 540],
  [154, 526],
  [252, 534],
  [498, 534],
  [596, 526],
  [694, 540],
  [676, 404],
  [580, 390],
  [484, 398],
  [266, 398],
  [170, 390],
  [74, 404],
  [208, 264],
  [542, 264],
] as const;

/** A tree that lights up from below, a lantern for each riddle; the next one has come down to whoever lights it. */
export default (
  <ModePlace title="灯下猜" picture="ui/mini/riddleTree.webp" help="" fixed>
    <picture var="imgRays" skin="ui/mini/riddleRays.png" {...place(165, 300, 420, 420)} anchorX={0.5} anchorY={0.5} />
    <box var="boxTree" {...place(0, 0, 750, 1000)} mouseThrough>
      {HOOKS.map(([x, y]) => (
        <RiddleCell {...place(x - 48, y, 96, 120)} mouseEnabled>
          <picture name="lamp" skin="ui/mini/riddleRoundOff.png" {...place(0, 0, 96, 120)} />
        </RiddleCell>
      ))}
    </box>
    <picture var="imgNow" skin="ui/mini/riddleRound.png" {...place(273, 390, 204, 255)} anchorX={0.5} mouseEnabled />
    <picture skin="ui/mini/riddleChild.png" {...place(120, 396, 425, 700)} mouseEnabled={false} />
    <picture var="imgFlame" skin="ui/mini/riddleFlame.png" {...place(328, 610, 100, 125)} alpha={0} />
    <picture skin="sign" {...place(275, 104, 200, 48)} ground="ink">
      <label var="labLit" {...place(10, 8, 180, 32)} bold textAlign="center" />
    </picture>
    <RoundButton var="btnRwd" picture="chest" label="谜礼" dot="imgTipRwd" x={644} y={130} />
    <picture skin="card-parchment" {...place(36, 1092, 678, 214)} ground="paper" mouseEnabled>
      <label var="labKind" {...place(30, 20, 618, 28)} size="second" tone="soft" />
      <label var="labNext" {...place(30, 52, 618, 36)} size="name" bold />
      <list var="listRwd" {...place(30, 108, 250, 84)} columns={3} rows={1} gapX={12} cell={rewardCell} />
      <Button var="btnPlay" {...place(388, 104, 260, 80)} label="猜这一盏" />
    </picture>
  </ModePlace>
);
