import { FullList, FullPanel } from '#kit';
import { report } from './_report';

/** The player's own matches of the peak. */
export default (
  <FullPanel title="巅峰战报" coins={[]}>
    <FullList var="listRcd" cell={report({ stage: true })} empty="还没有登上过巅峰" ink="cat" />
  </FullPanel>
);
