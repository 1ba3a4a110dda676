/*
 * Lays out the main screen of the team arena from top to bottom: the phase and its remaining time,
 * the two places of the team, the boxes of the season, and the doors beside the match button. Two
 * helpers draw what repeats: member makes both team cards, and box is the cell of the reward list.
 * Parts that take turns lie at the same spot, and later siblings cover earlier ones, so positions
 * and order belong together.
 */
import { TeamArenaBoxRwdBox, TeamArenaMemberBox, ViewSwitcher, YYTweenBeat } from '#classes';
import { Button, Door, FullPanel, PreviewItem, whole } from '#kit';

/**
 * Both cards differ just in var and x. The children carry a name instead of a var, since two
 * copies would claim the same one. Cards at 0 and 348 with a width of 330 leave a gap of 18 and
 * end at 678, the width of the row. The shade follows the portrait and the labels follow the
 * shade, so the text stays readable on top. labPoint ends at 170 because btnOption begins at 190
 * and reaches up to its height.
 */
const member = (name: string, x: number) => (
  <TeamArenaMemberBox var={name} x={x} y={0} width={330} height={600} ground="ink">
    <picture skin="card-dark" {...whole} />
    <picture name="imgMyIcon" x={3} y={4} width={324} height={454} />
    <picture skin="shade-foot" x={3} y={312} width={324} height={285} />
    <picture name="imgPointIcon" x={14} y={14} width={72} height={72} />
    <label name="labMyName" x={20} y={432} width={290} height={40} size="head" bold outline="dark" />
    <label name="labRank" x={20} y={476} width={290} height={30} size="second" tone="gilt" />
    <label name="labPoint" x={20} y={508} width={150} height={30} size="second" tone="soft" />
    <label name="labCp" x={20} y={540} width={190} height={30} size="second" tone="notice" />
    <Button name="btnOption" kind="neutral" small x={190} y={524} width={126} height={62} label="" />
  </TeamArenaMemberBox>
);
/**
 * The chest hangs over the right edge of its cell on purpose of the layout: 92 plus half of 64 is
 * 124, the width of the cell, and labCnt has the same centre with 74 plus 50. So a chest marks the
 * end of its fifth of the bar. The pictures open and close share place and size, so changing
 * between them moves nothing, and the hit area is larger than the button.
 */
const box = (
  <TeamArenaBoxRwdBox width={124} height={100}>
    <box name="btnRwd" x={92} y={0} width={64} height={64} hitArea={[-8, -8, 80, 100]} mouseEnabled>
      <ViewSwitcher />
      <YYTweenBeat />
      <picture name="open" skin="chest-open" width={60} height={60} />
      <picture name="close" skin="chest" width={60} height={60} />
    </box>
    <picture name="imgTipRwd" skin="red-dot" x={140} y={-8} visible={false} />
    <label name="labCnt" x={74} y={74} width={100} height={24} size="note" tone="soft" textAlign="center" />
  </TeamArenaBoxRwdBox>
);

/**
 * btnMyRace has the place and size of the card boxOther, so the two are alternatives, and labRace
 * lies beneath the cards. listRwd comes after proRwd to draw its chests over the bar, and both are
 * 618 wide to keep them aligned. The preview starts hidden at -124 and is 120 high, so it opens
 * just above its row. The doors stand 88 apart, and the fifth at 360 is the last that fits before
 * the match button.
 */
export default (
  <FullPanel title="组队论剑" coins={['gold', 'jade']} help="btnIntro" gap={26} spread>
    <picture skin="card" width={678} height={100}>
      <label var="labRType" x={24} y={12} width={260} height={40} size="head" bold />
      <label var="labTeam" x={24} y={56} width={400} height={30} size="second" tone="soft" />
      <label x={440} y={14} width={214} height={28} size="note" tone="soft" textAlign="right" text="此阶段余" />
      <label var="labTime" x={440} y={46} width={214} height={36} size="name" bold tone="notice" textAlign="right" />
    </picture>
    <box width={678} height={600} mouseThrough>
      <picture skin="card" {...whole} />
      <label
        var="labRace"
        x={80}
        y={260}
        width={518}
        height={80}
        tone="soft"
        wrap
        textAlign="center"
        text="今日的台子已收。明日一早，先找同伴，再登台。"
      />
      {member('boxMy', 0)}
      {member('boxOther', 348)}
      <box var="btnMyRace" x={348} y={0} width={330} height={600} mouseEnabled>
        <picture skin="card-parchment" {...whole} />
        <picture skin="ui/contest/unknownRival.webp" x={5} y={50} width={320} height={347} alpha={0.85} />
        <picture skin="btn-round" x={121} y={236} width={88} height={88} />
        <picture skin="btn-plus" x={129} y={244} width={72} height={72} />
        <label
          var="labSeek"
          left={0}
          right={0}
          y={430}
          height={34}
          size="name"
          bold
          textAlign="center"
          text="寻一位同伴"
        />
        <label
          var="noteSeek"
          left={20}
          right={20}
          y={476}
          height={60}
          size="second"
          wrap
          textAlign="center"
          text="独自登台时，会有人来凑数"
        />
      </box>
    </box>
    <box height={100} mouseThrough>
      <label x={0} y={0} width={100} height={24} size="note" tone="soft" text="本季场次" />
      <label var="labBoxCnt" x={0} y={24} width={100} height={28} bold />
      <progressBar var="proRwd" skin="progress-gold" x={0} y={56} width={618} height={20} value={0} />
      <list var="listRwd" x={0} y={0} width={618} height={100} columns={5} gapX={0} cell={box} />
      <picture var="imgPreviewBG" skin="card-parchment" x={150} y={-124} width={380} height={120} visible={false}>
        <list var="listPrivew" x={24} y={20} width={330} height={80} columns={4} gapX={3} cell={<PreviewItem />} />
      </picture>
    </box>
    <box height={112} mouseThrough>
      <Door var="btnDazen" x={8} mark="entry-friends" label="大厅" dot="imgTipTeamHall" />
      <Door var="btnRank" x={96} mark="mark-rank" label="榜单" />
      <Door var="btnRecord" x={184} mark="mark-record" label="战报" />
      <Door var="btnFmt" x={272} mark="mark-defence" label="阵容" />
      <Door var="btnShop" x={360} mark="nav-shop" label="商店" />
      <box var="boxFightCnt" x={456} y={-10} width={222} height={32} mouseThrough>
        <label x={0} width={110} height={28} size="second" tone="soft" textAlign="right" text="可打" />
        <label var="labFifhtCnt" x={118} width={100} height={28} bold tone="notice" />
      </box>
      <Button var="btnMatch" x={460} y={22} width={214} label="匹配" />
      <label var="labRecoCnt" x={456} y={102} width={222} height={24} size="note" tone="soft" textAlign="center" />
    </box>
  </FullPanel>
);
