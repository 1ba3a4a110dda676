/*
 * Lays out the ranking with its two tabs, each with a list and, below it, the player's own place.
 * Both kinds of place come from one component, whose node names are those that ClanLeaderRankBox
 * fills.
 */
import { ClanLeaderRankBox } from '#classes';
import { FullList, FullPanel, SubTabs } from '#kit';
import rewardCell from '#scenes/rewardCell';

/**
 * Only a player's place has icon and border, and by their absence the box knows that a guild needs
 * no portrait. The props that are not taken out here go on to the box.
 */
const Place = ({
  isPlayer,
  own,
  ...props
}: {
  isPlayer?: boolean;
  /**
   * Changes the ground alone; the data come from elsewhere.
   */
  own?: boolean;
  var?: string;
  free?: boolean;
  bottom?: number;
}) => (
  <ClanLeaderRankBox width={678} height={124} mouseEnabled {...props}>
    <picture skin={own ? 'row-selected' : 'row'} left={0} right={0} top={0} bottom={0} />
    <picture name="imgRank" skin="rank-1" x={14} y={34} width={56} height={56} />
    <label name="labRank" x={2} width={80} centerY={0} height={44} size="head" bold textAlign="center" />
    {isPlayer && <picture name="icon" x={84} y={30} width={64} height={64} />}
    {isPlayer && <picture name="border" skin="avatar-frame" x={77} y={23} width={78} height={78} />}
    {isPlayer && <label name="playerName" x={164} y={16} width={200} height={32} size="name" bold />}
    <label
      name="clanName"
      x={isPlayer ? 164 : 92}
      y={isPlayer ? 50 : 16}
      width={200}
      height={30}
      size={isPlayer ? 'second' : 'name'}
      tone={isPlayer ? 'soft' : undefined}
      bold={!isPlayer}
    />
    {!isPlayer && <label name="num" x={92} y={50} width={160} height={28} size="second" tone="soft" />}
    <label name="dmg" x={isPlayer ? 164 : 92} y={80} width={180} height={30} bold tone="notice" />
    <list name="listRwd" x={360} y={14} width={310} height={96} cell={rewardCell} columns={3} rows={1} gapX={8} />
  </ClanLeaderRankBox>
);

/**
 * The two lists share the same room, and the code shows one at a time. The players' list ends 136
 * above the bottom: 124 for their own box and 12 of air.
 */
export default (
  <FullPanel title="待客榜" coins={[]}>
    <SubTabs var="tabRank" items={['宗门', '个人']} />
    <FullList var="listClan" cell={<Place />} empty="还没有宗门出手" ink="cat" />
    <Place var="boxClan" own />
    <FullList
      var="listPlayer"
      free
      left={0}
      right={0}
      top={90}
      bottom={136}
      gapY={10}
      cell={<Place isPlayer />}
      visible={false}
      empty="今天还没有人出手"
      ink="cat"
    />
    <Place var="boxPlayer" free bottom={0} own isPlayer />
  </FullPanel>
);
