import { KRTopPlayerCell, KRTopRow } from '#classes';
import { FullList, RankedRow, RankingPanel } from '#kit';
import { SeasonChooser } from '#scenes/_seasons';

/** The six best of a season. */
export default (
  <RankingPanel title="群英" as={KRTopPlayerCell}>
    <SeasonChooser width={678} />
    <FullList var="listTop" cell={<RankedRow as={KRTopRow} />} empty="三名之后，虚位以待" ink="tea" />
  </RankingPanel>
);
