/*
 * Lays out the sweep dialog: what a sweep brings, a tip, how many sweeps are left today, and the
 * button with its red dot. The count starts as 0 until it is set.
 */
import { Button, ItemBox, PlacedDialog, place, RedDot } from '#kit';

/**
 * Four gifts and three gaps of 14 fill the list's 482.
 */
const gift = (
  <box width={110} height={110}>
    <ItemBox name="ctn" side={110} />
  </box>
);

/** What a sweep of the floor gives. */
export default (
  <PlacedDialog width={640} height={450} title="扫荡天柱">
    <label {...place(60, 92, 520, 32)} tone="soft" textAlign="center" text="扫荡可得" />
    <list var="listItem" cell={gift} columns={4} rows={1} gapX={14} {...place(79, 136, 482, 110)} />
    <label var="labTip" {...place(60, 254, 520, 28)} size="second" tone="soft" textAlign="center" />
    <hBox centerX={0} y={286} height={34} space={8}>
      <label height={34} tone="soft" text="今日还可扫荡" />
      <label var="labCnt" height={34} bold tone="notice" text="0" />
      <label height={34} tone="soft" text="次" />
    </hBox>
    <Button var="btnSweep" centerX={0} y={332} width={220} label="扫荡">
      <RedDot quiet var="imgTip" />
    </Button>
  </PlacedDialog>
);
