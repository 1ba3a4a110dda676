/*
 * Lays out the realm page: a row of realms on top, the boss between two arrows, its buffs and the
 * damage list on the left, round buttons on the right, and times, loot, tries and the main button
 * at the bottom. The manager reaches the parts by their var names, so these must match its code.
 * Boxes that depend on the state of a hunt start hidden.
 */
import { ClanSecretCell, EditorImg } from '#classes';
import { BossStage, Button, ModeFoot, ModePlace, RoundButton, signedLoot, TopHarm, whole } from '#kit';

/**
 * Six of these cells, 100 wide with gaps of 15, make 6 × 100 + 5 × 15 = 675, just the width of
 * listBoss. The selection frame is 112 wide and starts at -6, so it stands out by 6 on each side.
 */
const realm = (
  <ClanSecretCell width={100} height={100} mouseEnabled>
    <picture skin="ring-purple" x={0} y={0} width={100} height={100} />
    <picture name="icon" skin="icon/hero_1011.png" x={8} y={8} width={84} height={84} />
    <picture name="selectBox" skin="cell-selected" x={-6} y={-6} width={112} height={112} visible={false} />
  </ClanSecretCell>
);

/**
 * Four of these with gaps of 10 need 4 × 52 + 3 × 10 = 238 and fit the 242 of listBuff.
 */
const buff = (
  <box width={52} height={52}>
    <EditorImg name="icon" x={2} y={2} width={48} height={48} />
  </box>
);

/**
 * boxTime and boxNext lie on the same spot, so only one of them may be visible at a time. The
 * label of btnChlg is just its first one, as the same button also wakes a boss.
 */
export default (
  <ModePlace title="宗门秘境" picture="map/battleSkyIsles.webp" high={1625} help="btnTip">
    <list
      var="listBoss"
      cell={realm}
      selectEnabled
      columns={6}
      rows={1}
      gapX={15}
      x={38}
      y={116}
      width={675}
      height={106}
    />
    <BossStage y={246}>
      <label var="labStage" x={36} y={84} width={400} height={28} size="second" outline="dark" />
    </BossStage>
    <Button var="btnPrev" skin="btn-arrow" x={28} y={620} width={72} height={72} scaleX={-1} />
    <Button var="btnNext" skin="btn-arrow" x={530} y={620} width={72} height={72} />
    <box var="boxBuff" x={30} y={494} width={278} height={104} ground="ink" mouseThrough visible={false}>
      <picture skin="card-dark" {...whole} alpha={0.8} />
      <label x={14} y={8} width={250} height={28} size="second" tone="soft" text="首领加持" />
      <list
        var="listBuff"
        cell={buff}
        columns={4}
        rows={1}
        gapX={10}
        x={18}
        y={40}
        width={242}
        height={52}
        mouseEnabled
      />
    </box>
    <TopHarm list="listDmg" x={30} y={368} />
    <RoundButton var="btnDetail" picture="mark-rank" label="榜单" x={636} y={366} />
    <RoundButton var="btnRwd" picture="chest" label="战利品" x={636} y={486} />
    <RoundButton var="btnFmt" picture="nav-hero" label="阵容" x={636} y={606} />
    <box x={0} width={750} bottom={164} height={170} mouseThrough>
      <picture skin="card-dark" left={20} right={20} top={42} bottom={-10} alpha={0.85} mouseEnabled={false} />
      <box var="boxTime" x={36} y={0} width={678} height={36} visible={false}>
        <label var="labTimeName" outline="dark" x={0} y={2} width={330} height={32} textAlign="right" tone="soft" />
        <label var="labTime" outline="dark" x={344} y={0} width={300} height={34} size="name" bold tone="notice" />
      </box>
      <box var="boxNext" x={36} y={0} width={678} height={36} visible={false}>
        <label outline="dark" x={0} y={2} width={330} height={32} textAlign="right" tone="soft" text="再次开启还要" />
        <label var="labtimer" outline="dark" x={344} y={0} width={300} height={34} size="name" bold tone="notice" />
      </box>
      <list var="listChlg" cell={signedLoot} scroll="horizontal" x={36} y={54} width={678} height={116} gapX={10} />
    </box>
    <ModeFoot>
      <label var="labChlgTime" x={30} y={64} width={210} height={30} />
      <Button var="btnChlg" x={265} y={40} label="挑战" />
      <label var="labBuyTime" x={490} y={64} width={170} height={30} textAlign="right" tone="soft" />
      <Button var="btnAdd" skin="btn-plus" x={668} y={46} width={64} height={64} />
    </ModeFoot>
  </ModePlace>
);
