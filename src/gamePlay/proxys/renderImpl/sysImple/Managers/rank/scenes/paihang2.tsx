import { RankClanCell, RankRoleBox } from '#classes';
import { FullList, RankingPanel, SubTabs, whole } from '#kit';
import { Own, player } from './_parts';

const guild = (
  <RankClanCell width={678} height={84}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <picture name="imgRank" x={20} y={14} width={56} height={56} />
    <label name="labRank" x={4} width={88} centerY={0} height={44} size="head" bold textAlign="center" />
    <label name="name" x={110} y={10} width={300} height={34} size="name" bold />
    <label name="level" x={110} y={46} width={80} height={28} size="second" tone="soft" />
    <label name="member" x={196} y={46} width={120} height={28} size="second" tone="soft" />
    <label name="val" right={22} centerY={0} width={200} height={34} size="name" bold textAlign="right" />
  </RankClanCell>
);

export default (
  <RankingPanel title="跨泽榜" as={RankRoleBox}>
    <SubTabs var="tabRank2" items={['宗门', '战力', '护法']} selectedIndex={-1} />
    <box grow>
      <box var="ClanList" flow="column" {...whole}>
        <FullList var="listRank" cell={guild} gapY={8} empty="三名之后，虚位以待" ink="tea" />
      </box>
      <box var="ScoreList" flow="column" {...whole} visible={false}>
        <FullList var="ListScore" cell={player} gapY={8} empty="三名之后，虚位以待" ink="tea" />
      </box>
    </box>
    <Own note="labMyNote" />
  </RankingPanel>
);
