import { PlacedDialog, place } from '#kit';
import { drawnPrize } from '#scenes/_drawnPrize';

/** What a draw can give, and how often. */
export default (
  <PlacedDialog title="抽奖概率" width={640} height={880}>
    <label var="labSure" {...place(50, 92, 540, 34)} size="second" tone="soft" textAlign="center" />
    <list
      var="listOdds"
      {...place(60, 134, 520, 680)}
      columns={4}
      gapX={8}
      gapY={10}
      scroll="vertical"
      cell={drawnPrize}
    />
  </PlacedDialog>
);
