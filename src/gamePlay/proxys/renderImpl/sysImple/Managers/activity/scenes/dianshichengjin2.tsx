/*
 * Lays out a dialog of ranking rewards: a scrolling list of tiers, and below it a bar with the
 * player's own place and the gifts for it.
 */
import { PlacedDialog, RankTierRow } from '#kit';
import itemCell from '#scenes/itemCell';

/**
 * The bar reaches 194 from the bottom (74 + 120), so the arrow at 196 just clears it. The arrow
 * stays hidden until code shows it.
 */
export default (
  <PlacedDialog width={680} height={1040} title="排名奖励">
    <list
      var="listRank"
      x={60}
      top={104}
      bottom={220}
      width={560}
      scroll="vertical"
      gapY={10}
      cell={<RankTierRow cell={itemCell} width={560} />}
    />
    <picture var="imgArrow" skin="arrow-down" centerX={0} bottom={196} visible={false} />
    <picture skin="row-selected" x={60} bottom={74} width={560} height={120}>
      <label x={24} y={14} width={110} height={28} size="second" tone="soft" textAlign="center" text="我的名次" />
      <picture var="imgMyRank" x={48} y={46} width={60} height={60} />
      <label var="labRank" x={20} y={48} width={118} height={52} size="head" bold tone="gain" textAlign="center" />
      <list var="listMyItem" x={144} y={10} width={430} height={100} scroll="horizontal" gapX={8} cell={itemCell} />
    </picture>
  </PlacedDialog>
);
