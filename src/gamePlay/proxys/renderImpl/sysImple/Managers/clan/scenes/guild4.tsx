/*
 * Lays out the guild ranking: three seats on top, a list for the others, and the player's own
 * guild below. One row component serves both the list and the own guild, so the two stay alike.
 */
import { ClanBox2, ClanTop3Box, ViewSwitcher } from '#classes';
import type { Common } from '#kit';
import { FullList, RankingPanel } from '#kit';
import type { Skin } from '#skins';

/**
 * Ordered by rank: index 0 becomes the picture named "1", index 2 the one named "3".
 */
const medals: readonly Skin[] = ['rank-1', 'rank-2', 'rank-3'];

/**
 * `skin` is taken out for the background and the remaining props go to the box, which is how `var`
 * and `visible` reach it.
 */
const Clan = ({ skin = 'row', ...place }: Common & { skin?: Skin }) => (
  <ClanBox2 width={678} height={112} {...place}>
    <picture skin={skin} left={0} right={0} top={0} bottom={0} />
    <box name="boxRank" x={26} y={32} width={48} height={48}>
      <ViewSwitcher />
      {medals.map((medal, i) => (
        <picture name={`${i + 1}`} skin={medal} x={0} y={0} width={48} height={48} />
      ))}
    </box>
    <label name="labRank" x={16} y={34} width={68} height={44} size="title" bold textAlign="center" />
    <label name="htmlName" x={102} y={20} width={270} height={34} size="name" bold />
    <label name="htmlMaster" x={102} y={60} width={270} height={28} size="second" tone="soft" />
    <label name="htmlLev" x={378} y={22} width={70} height={30} tone="notice" bold />
    <label name="htmlNum" x={378} y={60} width={80} height={28} size="second" tone="soft" />
    <label name="labCP" x={470} y={38} width={180} height={36} size="name" bold textAlign="right" />
  </ClanBox2>
);

/**
 * The player's own row starts hidden.
 */
export default (
  <RankingPanel
    title="宗门排行"
    as={ClanTop3Box}
    pictures={['ui/clan/guildSeat1.webp', 'ui/clan/guildSeat2.webp', 'ui/clan/guildSeat3.webp']}
  >
    <FullList var="listClan" cell={<Clan />} gapY={8} empty="三名之后，虚位以待" ink="tea" />
    <Clan var="boxMyInfo" skin="row-selected" visible={false} />
  </RankingPanel>
);
