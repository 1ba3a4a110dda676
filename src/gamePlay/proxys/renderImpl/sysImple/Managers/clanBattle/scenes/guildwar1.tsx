/*
 * Lays out the league's main screen: badge, score, foe and entrance at the top, and a panel with
 * three tabs beneath. The tabs share one area, in which the ranking with the player's own row is
 * visible at first and the lists of seasons and rewards start hidden. Parts that occur once carry
 * a var, while those inside repeated rows carry a name, which may recur in each row.
 */
import { CBPlayerRankCell, CBTopClanCell } from '#classes';
import { Button, Caption, FullList, Medals, ModePlace, RankRewardRow, SubTabs } from '#kit';

/**
 * Serves both as the cell of the ranking and as the player's own row below it. The flag own is
 * taken out here and only picks the background; the other props, such as var, go on to the cell
 * and come last, so they would override its size. Number and medals lie in the same column at the
 * left.
 */
const Member = ({ own, ...props }: { own?: boolean; var?: string }) => (
  <CBPlayerRankCell width={678} height={84} {...props}>
    <picture skin={own ? 'row-selected' : 'row'} left={0} right={0} top={0} bottom={0} />
    <label name="labRank" x={4} width={88} centerY={0} height={44} size="head" bold textAlign="center" />
    <Medals name="boxRank" x={20} y={14} />
    <picture name="imgPort" x={104} y={10} width={64} height={64} />
    <picture name="imgBorder" skin="avatar-frame" x={97} y={3} width={78} height={78} />
    <label name="labName" x={190} y={10} width={250} height={34} size="name" bold />
    <label name="labCP" x={190} y={46} width={250} height={28} size="second" tone="soft" />
    <label x={470} centerY={0} width={80} height={28} size="second" tone="soft" text="功勋" />
    <label name="labContr" right={22} centerY={0} width={110} height={34} size="name" bold textAlign="right" />
  </CBPlayerRankCell>
);

/**
 * The number has the 50 pixels between its two fixed characters, from 26 to 76, and the next one
 * begins at 80. A longer number needs both the label and the second character moved.
 */
const season = (
  <CBTopClanCell width={678} height={84}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <box name="boxSeason" x={20} y={0} width={130} height={84}>
      <label x={0} centerY={0} height={30} size="second" tone="soft" text="第" />
      <label name="labSeason" x={26} width={50} centerY={0} height={44} size="head" brush textAlign="center" />
      <label x={80} centerY={0} height={30} size="second" tone="soft" text="季" />
    </box>
    <label name="labName" x={160} centerY={0} width={320} height={34} size="name" bold />
    <picture name="btnLike" skin="mark-thumb" x={560} y={22} width={40} height={40} />
    <label name="labLikeCnt" x={606} centerY={0} width={60} height={30} bold />
  </CBTopClanCell>
);

/**
 * What stands above the panel is centred on 375, as the badge is with 285 + 180 / 2, so a new
 * width needs a new x. In the panel, tabs, ranking and own row stack in a column. The two lists
 * marked free stay out of that flow and begin at 90, under the tabs, where they would cover the
 * ranking if they were visible together with it.
 */
export default (
  <ModePlace title="宗门战" picture="map/battleDusk.webp" high={1625}>
    <picture var="imgTier" skin="icon/badge_league1.png" x={285} y={126} width={180} height={180} />
    <label
      var="labTier"
      x={225}
      y={306}
      width={300}
      height={48}
      size="title"
      brush
      tone="title"
      outline="dark"
      textAlign="center"
    />
    <Caption var="labScore" x={225} y={358} width={300} height={32} />
    <picture skin="plate" x={75} y={394} width={600} height={84} />
    <Caption var="labFoe" x={75} y={402} width={600} height={34} size="name" tone="notice" />
    <label var="labTime" x={75} y={442} width={600} height={30} size="second" outline="dark" textAlign="center" />
    <Button var="btnEnter" x={265} y={484} label="进入战场" />
    <box left={0} right={0} top={590} bottom={0} ground="paper">
      <picture skin="panel" left={0} right={0} top={0} bottom={0} />
      <box flow="column" gap={12} left={36} right={36} top={26} bottom={32}>
        <SubTabs var="tabList" items={['今晚功勋', '历届魁首', '奖励']} />
        <FullList var="listRank" cell={<Member />} empty="还没有人出战" ink="cat" />
        <Member var="boxMy" own />
        <list
          var="listSeason"
          free
          left={0}
          right={0}
          top={90}
          bottom={0}
          scroll="vertical"
          gapY={8}
          cell={season}
          visible={false}
        />
        <list
          var="listRwd"
          free
          left={0}
          right={0}
          top={90}
          bottom={0}
          scroll="vertical"
          gapY={8}
          cell={<RankRewardRow />}
          visible={false}
        />
      </box>
    </box>
  </ModePlace>
);
