/*
 * Describes the farm's main screen as one static tree: six plots over a valley picture, a strip of
 * seeds to choose from, and the buttons along the edges. The plots come from one table of
 * positions, and the plant pictures from one list of names, so a plot carries the pictures for
 * each plant and stage from the start and showing one is a matter of switching. Parts that share a
 * spot are told apart by visibility alone; several begin hidden, and whatever drives the screen
 * must keep rivals from showing together. In the bottom row, for instance, btnAll and btnAllSow
 * have the same place, and btnEndPre overlaps btnUp.
 */
import { AtFoot, ClickPosSender, CoinIcon, EditorImg, LandCell, SeedCell, ViewSwitcher } from '#classes';
import { Button, Caption, ModePlace, place, RedDot, RoundButton, whole } from '#kit';
import { Seed } from './_farm';

/**
 * The order is part of the naming: position plus one becomes the key of a picture. Pumpkin stands
 * at index 3, so its second stage is "4_2" and its full-grown picture "zhiwu4". Inserting a plant
 * in the middle would shift the keys of those after it; key 0 is taken by the clover.
 */
const plants = ['rice', 'radish', 'cabbage', 'pumpkin', 'ginseng', 'peach'] as const;
/**
 * Stages while growing. With clover and six plants they make 7 x 3 = 21 pictures in "growing"; the
 * fourth picture of a plant sits apart in "seed".
 */
const stages = [1, 2, 3] as const;
/**
 * The soil, from 80 to 230 down the cell. It starts lower than the plants' frame, which leaves
 * them room to rise above it.
 */
const bed = place(0, 80, 300, 150);
/**
 * Shared by the plants, the glow and the weeds, so that pictures of the same size line up when one
 * replaces another.
 */
const field = place(0, 0, 300, 220);

/** Of the valley; taller phones show it larger, and the plots lower. */
const HIGH = 1334;
/** Where the six plots lie. */
const spots = [
  [34, 424],
  [416, 424],
  [26, 620],
  [424, 620],
  [18, 816],
  [432, 816],
] as const;

/**
 * One plot, reached as box0 to box5 by its row in spots; the names inside repeat in each plot and
 * must be looked up within its own cell. AtFoot gets the plot's height as a share of the valley:
 * 424 / 1334 is about 0.32 for the top row, 816 / 1334 about 0.61 for the lowest. The marks eff,
 * up, pre, boxPre and gain start hidden, but sow, get, assart, pro and cd do not, so a plot needs
 * its state set before it looks right. The click area comes last, over the pictures.
 */
const Plot = ({ at: [x, y], index }: { at: readonly [number, number]; index: number }) => (
  <LandCell var={`box${index}`} {...place(x, y, 300, 240)} anchorX={0.5} mouseEnabled>
    <ClickPosSender _eventName="farm" />
    <AtFoot share={y / HIGH} />
    <box name="land" {...bed}>
      <ViewSwitcher />
      {[1, 2, 3, 4, 5].map((grade) => (
        <picture name={`land${grade}`} skin={`ui/farm/farmBed${grade}.webp`} {...whole} />
      ))}
    </box>
    <picture name="speedEff" skin="ui/farm/farmGlow.webp" {...field} />
    <box name="growing" {...field}>
      <ViewSwitcher />
      {stages.map((stage) => (
        <picture name={`0_${stage}`} skin={`ui/farm/farmClover${stage}.webp`} {...whole} />
      ))}
      {plants.flatMap((plant, i) =>
        stages.map((stage) => (
          <picture name={`${i + 1}_${stage}`} skin={`ui/farm/${plant}Bed${stage}.webp`} {...whole} />
        )),
      )}
    </box>
    <box name="seed" {...field} anchorX={0.5} anchorY={0.8}>
      <ViewSwitcher />
      {plants.map((plant, i) => (
        <picture name={`zhiwu${i + 1}`} skin={`ui/farm/${plant}Bed4.webp`} {...whole} />
      ))}
    </box>
    <picture name="sow" skin="ui/farm/farmMarker.webp" {...place(120, 66, 60, 88)} />
    <box name="get" {...place(100, 90, 100, 100)} />
    <picture name="assart" skin="ui/farm/farmWeeds.webp" {...field}>
      <picture skin="lock" {...place(124, 118, 52, 52)} />
    </picture>
    <progressBar name="pro" skin="progress" {...place(60, 192, 180, 24)} value={0} />
    <Caption name="cd" {...place(50, 164, 200, 30)} size="second" />
    <picture name="eff" skin="btn-round" {...place(114, 96, 72, 72)} visible={false}>
      <picture skin="arrow-up" {...place(18, 20, 36, 32)} />
    </picture>
    <picture name="up" skin="sign" {...place(80, 104, 140, 48)} visible={false}>
      <label {...whole} ground="ink" tone="notice" bold textAlign="center" text="已满阶" />
    </picture>
    <box name="pre" {...place(110, 84, 80, 80)} visible={false}>
      <picture name="gear" skin="spinner-ring" {...whole} anchorX={0.5} anchorY={0.5} />
      <picture skin="btn-plus" {...place(18, 18, 44, 44)} />
    </box>
    <box name="boxPre" {...place(104, 74, 92, 92)} visible={false}>
      <Seed side={92} icon="seed" />
    </box>
    <box name="gain" {...place(60, 70, 180, 60)} visible={false}>
      <EditorImg name="icon" {...place(10, 4, 52, 52)}>
        <CoinIcon />
      </EditorImg>
      <label name="labGain" {...place(68, 10, 110, 40)} size="head" bold ground="ink" tone="notice" outline="dark" />
    </box>
    <box name="click" {...place(6, 40, 288, 190)} mouseEnabled />
  </LandCell>
);

/**
 * A seed in the strip. Six cells of 104 with five gaps of 8 make 664, exactly the width of
 * listSeed, so a wider cell or gap no longer fits. The label starts at 106, just below the square
 * picture.
 */
const seed = (
  <SeedCell width={104} height={140} mouseEnabled>
    <box name="con" {...whole} />
    <Seed side={104} />
    <label name="labName" {...place(-6, 106, 116, 28)} size="second" textAlign="center" />
  </SeedCell>
);

/** Six beds in a valley, and what the player can do with them. */
export default (
  <ModePlace title="药圃" picture="ui/farm/farmValley.webp">
    <box var="boxLand" {...place(0, 0, 750, 1334)} mouseThrough>
      {spots.map((at, index) => (
        <Plot at={at} index={index} />
      ))}
    </box>
    <box var="boxPetals" {...place(0, 300, 750, 700)} mouseEnabled={false} />
    <richText
      var="labLeft"
      {...place(150, 100, 450, 32)}
      ground="ink"
      outline="dark"
      size="second"
      textAlign="center"
    />
    <RoundButton var="btnMonCard" picture="ui/farm/farmMarker.webp" label="药圃卡" x={22} y={130} />
    <RoundButton var="boxEff" picture="entry-funds" label="永久卡" x={644} y={130} />
    <picture var="boxCardRwd" skin="card-dark" {...place(18, 128, 246, 124)} ground="ink" mouseEnabled visible={false}>
      <box var="ctnCardRwd" {...place(16, 16, 92, 92)} />
      <picture var="got" skin="check-on" {...place(66, 64, 44, 44)} visible={false} />
      <RedDot var="imgTipRwd" right={134} top={8} />
      <label var="labGot" {...place(120, 18, 116, 30)} bold textAlign="center" />
      <Button
        var="btnMonCardTequan"
        kind="neutral"
        small
        {...place(122, 52, 112, 60)}
        labelSize="second"
        label="特权"
      />
    </picture>
    <box var="boxSeed" {...place(24, 250, 702, 196)} visible={false} mouseEnabled>
      <picture var="imgSeedBg" skin="card-parchment" {...place(0, 0, 702, 172)} />
      <picture var="boxSeedJianTou" skin="arrow-down" {...place(336, 164, 30, 26)} anchorX={0.5} />
      <list var="listSeed" cell={seed} columns={6} rows={1} gapX={8} {...place(20, 18, 664, 140)} />
    </box>
    <box left={0} right={0} bottom={56} height={100} mouseThrough>
      <Button var="btnUp" kind="neutral" centerX={-242} y={0} width={200} label="升级药田" />
      <Button var="btnEndPre" kind="neutral" centerX={-130} y={0} width={200} label="结束预播" visible={false} />
      <Button var="btnAll" centerX={0} y={0} width={240} label="一键收获" visible={false} />
      <Button var="btnAllSow" centerX={0} y={0} width={240} label="一键播种" visible={false} />
      <Button var="btnAllPre" centerX={130} y={0} width={240} label="一键预播" visible={false} />
      <Button var="btnPre" kind="neutral" centerX={242} y={0} width={200} label="预播种子" />
    </box>
  </ModePlace>
);
