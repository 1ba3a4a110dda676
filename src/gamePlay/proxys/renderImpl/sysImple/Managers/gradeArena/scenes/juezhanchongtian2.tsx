import { GradeTopRow } from '#classes';
import { FullList, RankedRow, RankingPanel } from '#kit';
import { SeasonChooser } from '#scenes/_seasons';

/** The six best of a season's ladder. */
export default (
  <RankingPanel title="群英">
    <SeasonChooser width={678} />
    <FullList var="listTop" cell={<RankedRow as={GradeTopRow} />} empty="三名之后，虚位以待" ink="tea" />
  </RankingPanel>
);
