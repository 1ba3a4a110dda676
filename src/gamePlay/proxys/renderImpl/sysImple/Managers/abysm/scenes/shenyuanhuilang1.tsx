/*
 * Lays out the dialog that lists the corridor's floors in a scrolling column, one row for each,
 * with its boss, stars, progress and a button to go there.
 */
import { AbysmStageCell, ModelBox } from '#classes';
import { Button, PlacedDialog, Progress, place, stepWay, whole } from '#kit';

/**
 * Three stars with gaps of 2 take 94 of the 96 that the row gives them.
 */
const star = (
  <box width={30} height={30}>
    <picture skin="star" {...whole} />
  </box>
);

/**
 * The row holds more than one state at once. `backHere` covers `back` exactly and starts hidden.
 * `labLock` starts hidden too, because it lies across the lines for foes and boss and would
 * overlap them if both were shown.
 */
const floor = (
  <AbysmStageCell width={580} height={136}>
    {stepWay({ height: 136 })}
    <picture name="back" skin="row" {...place(56, 0, 524, 136)} />
    <picture name="backHere" skin="row-selected" {...place(56, 0, 524, 136)} visible={false} />
    <box name="boss" x={514} y={124} width={1} height={1} scaleX={0.58} scaleY={0.58}>
      <ModelBox flip />
    </box>
    <label name="floor" {...place(82, 16, 150, 36)} size="name" bold />
    <list name="star" cell={star} columns={3} rows={1} gapX={2} {...place(248, 18, 96, 30)} />
    <label name="txtMon" {...place(82, 58, 50, 28)} size="second" />
    <Progress name="proMon" {...place(138, 60, 130, 24)} />
    <label name="labPro" {...place(278, 58, 70, 28)} size="second" bold />
    <label name="txtBoss" {...place(82, 92, 50, 28)} size="second" />
    <label name="labProBoss" {...place(138, 92, 70, 28)} size="second" bold />
    <label name="labLock" {...place(82, 70, 430, 30)} size="second" tone="soft" visible={false} />
    <Button name="go" kind="mist" small {...place(346, 48, 116, 72)} label="前往" />
  </AbysmStageCell>
);

/** All floors of the corridor. */
export default (
  <PlacedDialog width={700} height={960} title="渊廊楼层">
    <list var="listStage" cell={floor} scroll="vertical" gapY={10} x={60} top={96} bottom={64} width={580} />
  </PlacedDialog>
);
