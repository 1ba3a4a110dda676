import { RedBagRankCell, ViewSwitcher } from '#classes';
import { FullList, Page } from '#kit';
import type { Skin } from '#skins';

const medals: readonly Skin[] = ['rank-1', 'rank-2', 'rank-3'];

const giver = (
  <RedBagRankCell width={678} height={92}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <box name="boxRank" x={26} y={22} width={48} height={48}>
      <ViewSwitcher />
      {medals.map((medal, i) => (
        <picture name={`${i + 1}`} skin={medal} x={0} y={0} width={48} height={48} />
      ))}
    </box>
    <label name="labRank" x={16} y={24} width={68} height={44} size="title" bold textAlign="center" />
    <picture name="sex" skin="icon/hero_9001.png" x={98} y={12} width={68} height={68} />
    <label name="playername" x={186} y={30} width={220} height={34} size="name" bold />
    <label name="totalnum" x={400} y={32} width={70} height={30} tone="soft" />
    <label name="totalvalue" x={470} y={28} width={184} height={36} size="name" bold tone="notice" textAlign="right" />
  </RedBagRankCell>
);

export default (
  <Page>
    <FullList var="listRank" cell={giver} empty="还没有人发过红包" />
  </Page>
);
