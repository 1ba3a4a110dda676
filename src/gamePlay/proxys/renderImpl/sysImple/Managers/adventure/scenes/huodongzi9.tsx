/*
 * Lays out a dice game on a marsh: stones from `marshCells` as the way, ten hidden dice pictures
 * in the middle, three doors under them and two roll buttons at the bottom. Stones are named img0,
 * img1 and so on by their index, so reordering `marshCells` renames them. Their y is lowered by 70
 * because the `Path` box itself starts at y 70; the two cancel out and the cells keep the
 * coordinates of the area around them. The nodes carry `var` or `name` to be looked up by, so
 * renaming one breaks whoever reads it.
 */
import { marshCells } from '#art/backdrop/diceMarsh';
import { AdventureCostCell, RoleBox } from '#classes';
import { Beside, Button, Caption, Choice, Help, LotteryStage, place, SHEET, whole } from '#kit';

/** The way takes the whole width: taller phones show it nearer to the dice. */
const LOWER = 0.27;

/** A stone of the way; its inner box is where the player stands on it. */
const Stone = ({ at: [x, y], index }: { at: readonly [number, number]; index: number }) => (
  <box name={`img${index}`} {...place(x - 42, y - 34, 84, 74)} mouseThrough>
    <picture skin="ui/marsh/marshStone.webp" {...whole} />
    <picture name="lit" skin="ui/marsh/marshStoneLit.webp" {...whole} visible={false} />
    <picture name="icon" {...place(17, -2, 50, 50)} />
    <box name="anchor" {...place(42, 40, 1, 1)} />
  </box>
);

/**
 * `name` becomes the button's `var`. There is no y, as the doors share one line at 560; `dot` and
 * `hint` name optional marks and go to the button untouched.
 */
interface DoorProps {
  name: string;
  x: number;
  picture: string;
  label: string;
  dot?: string;
  hint?: string;
}

/**
 * The label is taken out of the rest and drawn as a caption below the picture, so the button
 * itself gets no text. The caption is 100 wide and starts at -12, which puts its middle at 38,
 * half of the 76 wide button. The cast lets a plain string pass as a skin, so the compiler won't
 * notice a wrong path.
 */
const Door = ({ label, name, picture, x, ...dots }: DoorProps) => (
  <Button var={name} skin="btn-round" {...place(x, 560, 76, 76)} {...dots}>
    <picture skin={picture as 'nav-shop'} {...place(13, 11, 50, 50)} />
    <Caption {...place(-12, 72, 100, 28)} size="second" text={label} />
  </Button>
);

/**
 * `name` and `cost` become two separate `var`s, one for the button and one for the price above it,
 * so both must be unique in the scene.
 */
interface RollProps {
  name: string;
  cost: string;
  dot?: string;
  hint?: string;
  x: number;
  kind: 'confirm' | 'neutral';
  label: string;
}

/**
 * Unlike in `Door`, the label stays in the rest and is written on the button. The nodes inside the
 * cost cell have a `name` and no `var`, since both rolls hold the same three.
 */
const Roll = ({ cost, name, x, ...button }: RollProps) => (
  <box {...place(x, 0, 300, 126)} ground="ink" mouseThrough>
    <AdventureCostCell var={cost} centerX={0} y={0} height={40} space={6} _align="middle">
      <label name="txtStatic" height={30} bold outline="dark" />
      <picture name="diceIcon" width={36} height={36} mouseEnabled />
      <label name="costNumber" height={30} size="name" bold outline="dark" />
    </AdventureCostCell>
    <Button var={name} x={0} y={46} width={300} {...button} />
  </box>
);

/** The marsh and the way around it. */
export default (
  <LotteryStage lower={LOWER} art="ui/marsh/diceMarsh.webp" artAt={place(0, 0, 678, 1206)}>
    <Help var="desc" x={602} y={2} width={72} height={72} />
    <Beside y={LOWER * SHEET}>
      <box var="Path" {...place(0, 70, 678, 780)} mouseEnabled mouseThrough={false}>
        {marshCells.map(([x, y], i) => (
          <Stone at={[x, y - 70]} index={i} />
        ))}
        <box var="people" {...place(0, 0, 1, 1)} mouseThrough>
          <box var="boxRole" {...place(0, 0, 1, 1)} scaleX={0.5} scaleY={0.5} mouseThrough>
            <RoleBox />
          </box>
          <picture var="imgWaits" skin="badge" {...place(-28, -128, 56, 34)} visible={false}>
            <label {...whole} size="second" bold ground="ink" textAlign="center" text="看看" />
          </picture>
        </box>
      </box>
      <picture skin="sign" {...place(229, 340, 220, 60)} mouseEnabled={false} ground="ink">
        <hBox centerX={0} y={12} height={36} space={6}>
          <label height={36} tone="gilt" text="已绕" />
          <label var="roundNumber" height={36} size="head" bold tone="notice" />
          <label height={36} tone="gilt" text="圈" />
        </hBox>
      </picture>
      <box var="boxDice" {...place(99, 392, 480, 170)} mouseEnabled={false} mouseThrough>
        {Array.from({ length: 10 }, () => (
          <picture skin="icon/dice_1.png" {...place(0, 0, 130, 130)} anchorX={0.5} anchorY={0.5} visible={false} />
        ))}
      </box>
      <Door name="eventDesc" x={170} picture="ui/shenbing/book_3.png" label="奇遇" />
      <Door name="roundReward" x={301} picture="chest" label="圈礼" dot="imgTipRound" />
      <Door name="btnStore" x={432} picture="nav-shop" label="货郎" hint="imgTipStore" />
    </Beside>
    <box left={0} right={0} bottom={0} height={190} mouseThrough>
      <picture skin="pill" {...place(24, 2, 150, 44)} ground="ink">
        <picture var="diceIcon" skin="icon/dice_5.png" {...place(8, 4, 36, 36)} mouseEnabled />
        <label var="number" {...place(54, 6, 86, 32)} size="name" bold />
      </picture>
      <box {...place(490, -12, 180, 72)}>
        <Choice var="checkEffect" label="跳过动画" />
      </box>
      <box {...place(24, 52, 630, 126)} mouseThrough>
        <Roll name="btnRoll" cost="boxRollOnce" dot="imgRedFree" hint="imgRedOne" x={0} kind="neutral" label="掷1次" />
        <Roll name="btnTenRoll" cost="boxRollTenth" hint="imgRed" x={330} kind="confirm" label="掷10次" />
      </box>
    </box>
  </LotteryStage>
);
