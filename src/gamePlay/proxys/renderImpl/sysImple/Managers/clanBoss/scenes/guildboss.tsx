/*
 * Lays out the main panel of the boss tower: the row of bosses on top, the stage and harm list
 * below it, and at the foot the rewards, the guild's buff, the tries and the two fight buttons. It
 * only describes nodes; those with a var are the handles by which code reaches them, and labels
 * without a text stay blank until they are filled.
 */
import { ClanBossCell } from '#classes';
import { BossStage, Button, lootCell, ModePlace, RedDot, RoundButton, Row, TopHarm } from '#kit';

/**
 * Later children lie above earlier ones. The icon leaves a rim of 7 on each side (7 + 74 + 7 =
 * 88), while the selection frame sticks out by 6 and starts hidden.
 */
const boss = (
  <ClanBossCell width={88} height={88} mouseEnabled>
    <picture skin="ring-red" x={0} y={0} width={88} height={88} />
    <picture name="icon" skin="icon/hero_8009.png" x={7} y={7} width={74} height={74} />
    <picture name="selectBox" skin="cell-selected" x={-6} y={-6} width={100} height={100} visible={false} />
    <picture name="lock" skin="lock" x={28} y={28} width={32} height={32} />
    <picture name="kill" skin="check-on" x={54} y={54} width={34} height={34} />
  </ClanBossCell>
);

/**
 * The list and its two margins fill the width of 750 (74 + 602 + 74). Six cells with five gaps
 * take 588, so a seventh is reached by scrolling. The left arrow is mirrored, hence its x of 56:
 * it covers 16 to 56, just as the right one does.
 */
export default (
  <ModePlace title="镇钟塔" picture="ui/common/cave.webp" help="btnTip">
    <list
      var="listBoss"
      cell={boss}
      scroll="horizontal"
      selectEnabled
      x={74}
      y={114}
      width={602}
      height={96}
      gapX={12}
    />
    <box var="btnPrev" x={2} y={120} width={72} height={80} mouseEnabled>
      <picture var="imgPrev" skin="btn-arrow" x={56} y={20} width={40} height={40} scaleX={-1} />
    </box>
    <box var="btnNext" x={676} y={120} width={72} height={80} mouseEnabled>
      <picture var="imgNext" skin="btn-arrow" x={16} y={20} width={40} height={40} />
    </box>
    <BossStage y={232} />
    <TopHarm list="listDmg" x={30} y={320} />
    <RoundButton var="btnDetail" picture="mark-rank" label="榜单" x={636} y={330} />
    <RoundButton var="btnRwd" picture="chest" label="排名奖励" x={636} y={450} />
    <picture skin="shade-foot" left={-20} right={-20} bottom={-20} height={500} />
    <box x={0} width={750} bottom={0} height={410} mouseThrough>
      <label x={36} y={0} width={320} height={28} size="second" tone="soft" text="每次挑战" />
      <list var="listChlg" cell={lootCell} columns={4} rows={1} gapX={6} x={36} y={32} width={322} />
      <label x={392} y={0} width={320} height={28} size="second" tone="soft" text="击败后" />
      <list var="listKill" cell={lootCell} columns={4} rows={1} gapX={6} x={392} y={32} width={322} />
      <picture skin="plate" x={36} y={130} width={678} height={76} />
      <picture var="imgBuff" skin="icon/drum_1102.png" x={52} y={140} width={56} height={56} />
      <richText var="htmlBuff" x={122} y={153} width={290} height={32} size="second" />
      <label var="labTime" x={414} y={153} width={120} height={30} bold tone="notice" textAlign="right" />
      <Button var="btnBuff" kind="gold" small x={552} y={132} label="激活" />
      <label var="labChlgTime" x={36} y={224} width={300} height={30} textAlign="center" />
      <label var="labBuyTime" x={392} y={224} width={210} height={30} tone="soft" textAlign="right" />
      <Button var="btnAdd" skin="btn-plus" x={618} y={206} width={64} height={64} />
      <Row live centerX={0} y={284} height={80} gap={60}>
        <Button var="btnAuto" kind="neutral" label="扫荡" />
        <Button var="btnChlg" label="挑战">
          <RedDot var="imgTip" />
        </Button>
      </Row>
    </box>
  </ModePlace>
);
