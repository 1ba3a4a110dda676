import { ChapionReportBox } from '#classes';
import { CupReport, FullList, FullPanel } from '#kit';

/** The player's own fights. */
export default (
  <FullPanel title="战报" coins={[]}>
    <FullList var="listRecord" cell={<CupReport as={ChapionReportBox} />} empty="还没有登过擂台" ink="cat" />
  </FullPanel>
);
