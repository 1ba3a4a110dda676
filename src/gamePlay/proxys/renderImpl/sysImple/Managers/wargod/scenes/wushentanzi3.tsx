import { WgRwdBox } from '#classes';
import { FullList, RankRewardRow, SmallSheet, SubTabs } from '#kit';

/** What places in the tournament get. */
export default (
  <SmallSheet title="奖励" height={1000}>
    <SubTabs var="tabType" items={['天字擂', '地字擂']} />
    <FullList var="listRank" cell={<RankRewardRow as={WgRwdBox} />} gapY={8} />
    <picture free var="imgRankNext" skin="arrow-down" centerX={0} bottom={30} visible={false} />
  </SmallSheet>
);
