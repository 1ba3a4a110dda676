/*
 * Lays out the prizes in a scrolling grid, where GoldEggPrizeCell fills in labChance. Four cells
 * of 124 and three gaps of 12 take up the list's 532 exactly.
 */
import { GoldEggPrizeCell } from '#classes';
import { ItemBox, PlacedDialog, place } from '#kit';

const prize = (
  <GoldEggPrizeCell width={124} height={140}>
    <ItemBox name="ctn" side={100} x={12} y={0} />
    <label name="labChance" {...place(0, 104, 124, 30)} size="second" textAlign="center" />
  </GoldEggPrizeCell>
);

/** What eggs hold, and how often. */
export default (
  <PlacedDialog title="蛋里有什么" width={640} height={800}>
    <list var="listRwd" {...place(54, 100, 532, 620)} columns={4} gapX={12} gapY={8} scroll="vertical" cell={prize} />
  </PlacedDialog>
);
