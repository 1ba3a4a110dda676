import { BetRow, FullList, FullPanel } from '#kit';

/** The player's bets. */
export default (
  <FullPanel title="竞猜记录" coins={[]}>
    <FullList var="listRecord" cell={<BetRow />} empty="还没有押过谁" ink="cat" />
  </FullPanel>
);
