/*
 * Lays out the dialog before a fight: up to six foes in a grid, the rewards for winning, and
 * buttons to put it off or to challenge.
 */
import { FoeCell } from '#classes';
import { Button, ItemBox, PlacedDialog, place, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

/**
 * Three cells of 100 with two gaps of 24 fill the list's width of 348, and two rows fill its
 * height of 224.
 */
const foe = (
  <FoeCell width={100} height={100}>
    <picture skin="cell-empty" {...whole} />
    <ItemBox name="ctn" side={100} />
  </FoeCell>
);

/** Somebody bars the way. */
export default (
  <PlacedDialog width={640} height={800} title="有人拦路">
    <label {...place(60, 94, 520, 34)} tone="soft" textAlign="center" text="打赢他们，路边的东西归你" />
    <list var="listRobot" {...place(146, 148, 348, 224)} columns={3} rows={2} gapX={24} gapY={24} cell={foe} />
    <label {...place(60, 408, 520, 34)} size="name" bold textAlign="center" text="胜利奖励" />
    <list var="listRwd" {...place(222, 458, 196, 96)} columns={2} gapX={20} cell={rewardCell} />
    <Button var="btnCancel" kind="neutral" {...place(80, 640, 220, 80)} label="先不打" />
    <Button var="btnChallenge" {...place(340, 640, 220, 80)} label="挑战" />
  </PlacedDialog>
);
