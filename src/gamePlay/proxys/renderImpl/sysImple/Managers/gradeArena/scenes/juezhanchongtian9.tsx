import { FullList, FullPanel } from '#kit';
import { gift } from './_gift';

/** What the places of the peak get. */
export default (
  <FullPanel title="巅峰奖励" coins={[]}>
    <FullList var="listRank" cell={gift()} />
    <picture free var="imgRankNext" skin="arrow-down" centerX={0} bottom={-14} visible={false} />
  </FullPanel>
);
