import { Dialog } from '#kit';
import { drawnPrize } from '#scenes/_drawnPrize';

/** The odds of a wheel. */
export default (
  <Dialog title="抽奖概率">
    <list var="listOdds" width={520} height={338} columns={4} gapX={8} gapY={10} cell={drawnPrize} />
  </Dialog>
);
