/*
 * Lays out the dialog for sowing many plots at once, with one row to choose the seed and a second
 * to choose its quality. Both rows share one kind of cell and differ in list name and height. In
 * the cost strip a text lies across the same space as the two prices, so either the text or the
 * prices should be visible.
 */
import { AllSeedCell } from '#classes';
import { Button, Cost, PlacedDialog, place, whole } from '#kit';
import { Seed } from './_farm';

/**
 * Six cells of 88 with gaps of 6 need 558 of the 564 that the list has.
 */
const choice = (
  <AllSeedCell width={88} height={124} mouseEnabled>
    <Seed side={88} />
    <picture name="chosen" skin="cell-selected" {...place(-6, -6, 100, 100)} visible={false} />
    <label name="labName" {...place(-4, 92, 96, 28)} size="note" textAlign="center" />
  </AllSeedCell>
);

/**
 * The list's var comes from the caller, so each use needs a name of its own.
 */
const Choices = ({ list, y }: { list: string; y: number }) => (
  <picture skin="card" {...place(60, y, 580, 160)}>
    <list var={list} cell={choice} columns={6} rows={1} gapX={6} {...place(8, 18, 564, 128)} selectEnabled />
  </picture>
);

/** One seed for many plots. */
export default (
  <PlacedDialog width={700} height={820} titleVar="labPanelTitle" title="一键播种">
    <label var="labName" {...place(60, 96, 580, 40)} size="head" bold textAlign="center" />
    <label var="labDesc" {...place(60, 138, 580, 32)} tone="soft" textAlign="center" />
    <Choices list="listSeed" y={182} />
    <Choices list="listQua" y={356} />
    <label {...place(74, 534, 120, 36)} tone="soft" text="每块收获" />
    <label var="labGetName" {...place(194, 534, 440, 36)} size="name" bold tone="notice" mouseEnabled />
    <label var="labTip" {...place(74, 576, 250, 32)} size="second" tone="soft" />
    <label var="labCount" {...place(330, 576, 300, 32)} size="second" tone="notice" textAlign="right" />
    <box var="boxCost" {...place(60, 622, 580, 44)} mouseThrough>
      <label var="labCost" {...whole} tone="soft" textAlign="center" text="不花一滴" />
      <Cost var="boxItem" x={100} y={2} />
      <Cost var="boxCoin" x={310} y={2} />
    </box>
    <Button var="btnSow" {...place(240, 684, 220, 80)} label="一键播种" />
  </PlacedDialog>
);
