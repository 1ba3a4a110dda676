import { FullList, FullPanel, SubTabs } from '#kit';
import { report } from './_report';

/** Matches of the ladder, one's own and those of the best. */
export default (
  <FullPanel title="战报" coins={[]}>
    <SubTabs var="tabRcdType" items={['我的战斗', '高手过招']} />
    <FullList var="listRcd" cell={report()} empty="还没有战斗记录" ink="cat" />
    <picture free var="imgTipMore" skin="arrow-down" centerX={0} bottom={-14} visible={false} />
  </FullPanel>
);
