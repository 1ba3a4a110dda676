import { RankRoleBox } from '#classes';
import { FullList, RankingPanel, SubTabs } from '#kit';
import { Own, player } from './_parts';

const personal = { 战力: 1, 关卡: 6, 等级: 2, 高塔: 4, 护法: 42, 论剑: 1000 };
const camps = { 人族: 8, 仙族: 7, 妖族: 9, 雷部: 10, 神族: 12, 魔族: 11 };
const tabsOf = (types: Readonly<Record<string, number>>) =>
  Object.entries(types).map(([label, tag]) => ({ label, tag, dot: `tip${tag}` }));

export default (
  <RankingPanel title="排行榜" as={RankRoleBox}>
    <box height={72}>
      <SubTabs var="tabRank1" items={tabsOf(personal)} />
      <SubTabs var="tabRank2" items={tabsOf(camps)} visible={false} />
    </box>
    <label var="imgDesc" height={26} size="note" tone="soft" textAlign="center" />
    <FullList var="listRank" cell={player} gapY={8} empty="三名之后，虚位以待" ink="tea" />
    <Own reward />
  </RankingPanel>
);
