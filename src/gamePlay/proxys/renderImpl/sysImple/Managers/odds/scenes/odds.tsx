import { DrawnPrize } from '#classes';
import { ItemBox, PlacedDialog, place } from '#kit';

const prize = (
  <DrawnPrize width={124} height={164}>
    <ItemBox name="ctn" side={96} x={14} y={0} />
    <label name="name" {...place(-4, 100, 132, 28)} size="note" textAlign="center" />
    <label name="labRate" {...place(0, 128, 124, 28)} bold tone="notice" textAlign="center" />
  </DrawnPrize>
);

/** What a draw can give, and how often. */
export default (
  <PlacedDialog title="抽奖概率" width={640} height={880}>
    <label var="labSure" {...place(50, 92, 540, 34)} size="second" tone="soft" textAlign="center" />
    <list var="listOdds" {...place(60, 134, 520, 680)} columns={4} gapX={8} gapY={10} scroll="vertical" cell={prize} />
  </PlacedDialog>
);
