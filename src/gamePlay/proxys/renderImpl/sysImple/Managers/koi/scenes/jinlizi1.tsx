/*
 * Lays out the dialog of winners as a list within a list: days scroll downwards, and each holds a
 * grid of places.
 */
import { KoiLotteryNameCell, KoiLotteryNamesCell } from '#classes';
import { PlacedDialog, place, whole } from '#kit';

/**
 * Three cells and two gaps fill the grid: 3 * 160 + 2 * 8 = 496 wide. Two rows take 2 * 124 + 8 =
 * 256.
 */
const winner = (
  <KoiLotteryNameCell width={160} height={124}>
    <picture name="imgHead" {...place(42, 6, 76, 76)} />
    <picture name="imgHeadBox" {...place(34, -2, 92, 92)} />
    <picture name="imgAsk" skin="btn-help" {...place(44, 8, 72, 72)} alpha={0.6} />
    <picture name="imgLock" skin="lock" {...place(56, 20, 48, 48)} hitArea={[-12, -12, 72, 72]} mouseEnabled />
    <label name="name" {...place(0, 92, 160, 28)} size="second" textAlign="center" />
  </KoiLotteryNameCell>
);

/**
 * Holds six places without scrolling, so more winners would need a taller card.
 */
const day = (
  <KoiLotteryNamesCell width={528} height={320}>
    <picture skin="card" {...whole} />
    <label name="txtDay" {...place(24, 12, 300, 34)} size="name" bold />
    <list name="listNames" {...place(16, 54, 496, 256)} columns={3} gapX={8} gapY={8} cell={winner} />
  </KoiLotteryNamesCell>
);

/** Who won on which day. */
export default (
  <PlacedDialog title="得奖名单" width={640} height={880}>
    <list var="listRound" {...place(56, 96, 528, 720)} gapY={14} scroll="vertical" cell={day} />
  </PlacedDialog>
);
