/*
 * Lays out the dialog for sowing one plot: the chosen seed with its name and text on top, a row of
 * choices in the middle, then the harvest, the price and two buttons. The choices are cells of a
 * list, while the large seed above is a single cell of another class. The line below the harvest
 * holds labTip across its full width, with the cost and the rate in the same space, so the hint
 * and the price are not meant to be read at once. The small tip box starts hidden.
 */
import { ClickPosSender, SeedCell, SeedCell1 } from '#classes';
import { Button, Cost, PlacedDialog, place, whole } from '#kit';
import { Seed } from './_farm';

/**
 * One choice in the row. Six of 88 with gaps of 6 take 558 of the list's 564. The mark of the
 * chosen one reaches 6 beyond the picture on each side, hence -6 and 100.
 */
const step = (
  <SeedCell width={88} height={132} mouseEnabled>
    <ClickPosSender _eventName="farm1" />
    <Seed side={88} />
    <picture name="chosen" skin="cell-selected" {...place(-6, -6, 100, 100)} visible={false} />
    <label name="name" {...place(0, 98, 88, 28)} size="second" textAlign="center" />
  </SeedCell>
);

/** A seed for one plot. */
export default (
  <PlacedDialog width={700} height={760} titleVar="labPanelTitle" title="播种">
    <SeedCell1 var="SeedCell" {...place(74, 112, 120, 120)}>
      <Seed side={120} />
    </SeedCell1>
    <label var="labName" {...place(216, 112, 400, 40)} size="head" bold />
    <label var="labDesc" {...place(216, 156, 410, 62)} tone="soft" wrap />
    <label var="labCount" {...place(216, 216, 400, 28)} size="second" tone="notice" />
    <picture skin="card" {...place(60, 262, 580, 176)} />
    <list var="listSeed" cell={step} columns={6} rows={1} gapX={6} {...place(68, 280, 564, 140)} />
    <label {...place(74, 462, 110, 36)} tone="soft" text="收获可得" />
    <label var="labGetName" {...place(184, 462, 440, 36)} size="name" bold tone="notice" mouseEnabled />
    <box {...place(60, 516, 580, 60)} mouseThrough>
      <label var="labTip" {...whole} tone="lack" textAlign="center" />
      <Cost var="boxCost" x={150} y={10} />
      <label var="labRate" {...place(340, 12, 200, 36)} tone="soft" />
    </box>
    <Button var="btnRefresh" kind="neutral" {...place(112, 596, 220, 80)} label="提升品质" />
    <Button var="btnSow" {...place(368, 596, 220, 80)} label="播种" />
    <box var="boxTip" {...place(200, 200, 260, 66)} visible={false} ground="ink">
      <picture var="imgTipBg" skin="card-dark" {...place(0, 0, 260, 54)} />
      <picture var="imgjiantou" skin="arrow-down" {...place(115, 46, 30, 20)} anchorX={0.5} />
      <label var="labTipDesc" x={22} y={11} height={32} />
    </box>
  </PlacedDialog>
);
