/*
 * Lays out a road, 750 wide, on which the foe's crowd stands at the top and the player's near the
 * bottom, with a row of gates hidden until needed. The road is three tiles stacked 1164 apart, one
 * above the view, one in it and one below; each is 1165 high, so neighbours overlap by a pixel and
 * no seam shows. boxOper lies over the road and takes the mouse there. boxWin comes last, so once
 * visible it covers the rest and takes the mouse itself.
 */
import { GuysOptBox } from '#classes';
import { Button, Caption, ModePlace, place, whole } from '#kit';
import { Crowd } from './_crowd';

/**
 * One cell of the row: three of 230 fill 690 of the list's 750, and its height of 150 matches the
 * list's.
 */
const gate = (
  <GuysOptBox width={230} height={150}>
    <picture name="bg" {...whole} />
    <Caption name="labOpt" {...place(0, 50, 230, 52)} size="title" />
    <Caption name="labMore" {...place(0, 102, 230, 34)} size="name" />
  </GuysOptBox>
);

/** A road in the mist, and a crowd that runs up it. */
export default (
  <ModePlace title="点兵过雾" picture="ui/mini/roadMist.webp" help="">
    <box var="boxContent" {...place(0, 0, 750, 1334)} mouseThrough>
      <box var="boxBg" {...place(0, -1164, 750, 3492)} mouseEnabled={false}>
        {[0, 1, 2].map((i) => (
          <picture skin="ui/mini/roadTile.webp" {...place(0, i * 1164, 750, 1165)} />
        ))}
      </box>
      <box var="boxOpt" {...place(0, 0, 750, 150)} mouseEnabled={false} visible={false}>
        <list var="list" cell={gate} columns={3} rows={1} gapX={0} {...place(0, 0, 750, 150)} />
      </box>
      <Caption var="labHint" {...place(75, 700, 600, 44)} size="head" text="左右拖动，走进想进的门" />
      <Crowd name="boxMons" x={375} y={200} foe />
      <Crowd name="boxModel" x={375} y={980} />
    </box>
    <box var="boxOper" left={0} right={0} top={120} bottom={0} mouseEnabled />
    <picture skin="sign" {...place(40, 118, 180, 48)}>
      <label var="labStage" {...whole} ground="ink" textAlign="center" />
    </picture>
    <picture skin="sign" {...place(530, 118, 180, 48)}>
      <label var="labAtk" {...whole} ground="ink" textAlign="center" />
    </picture>
    <box var="boxWin" {...whole} mouseEnabled visible={false}>
      <label bgColor="#101425" alpha={0.6} {...whole} />
      <picture skin="dialog" centerX={0} centerY={0} width={600} height={320} ground="paper">
        <label {...place(60, 70, 480, 50)} size="title" brush textAlign="center" text="雾散了一段" />
        <label {...place(60, 126, 480, 36)} textAlign="center" text="过来的人都在，一个个数过了" />
        <Button var="btnBack" kind="neutral" {...place(64, 184, 220, 80)} label="回去" />
        <Button var="btnNext" {...place(316, 184, 220, 80)} label="下一程" />
      </picture>
    </box>
  </ModePlace>
);
