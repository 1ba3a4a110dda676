import { ClanSecretCell } from '#classes';
import { BossStage, Button, lootCell, ModePlace, RoundButton, TopHarm } from '#kit';

const realm = (
  <ClanSecretCell width={100} height={100} mouseEnabled>
    <picture skin="ring-purple" x={0} y={0} width={100} height={100} />
    <picture name="icon" skin="icon/hero_1011.png" x={8} y={8} width={84} height={84} />
    <picture name="selectBox" skin="cell-selected" x={-6} y={-6} width={112} height={112} visible={false} />
  </ClanSecretCell>
);

export default (
  <ModePlace title="宗门秘境" picture="ui/clan/islands.webp" help="btnTip">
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
    <TopHarm list="listDmg" x={30} y={368} />
    <RoundButton var="btnDetail" picture="mark-rank" label="伤害" x={636} y={366} />
    <RoundButton var="btnRwd" picture="chest" label="战利品" x={636} y={486} />
    <RoundButton var="btnFmt" picture="nav-hero" label="阵容" x={636} y={606} />
    <picture skin="shade-foot" left={-20} right={-20} bottom={-20} height={420} />
    <box x={0} width={750} bottom={0} height={350} mouseThrough>
      <label x={36} y={0} width={400} height={28} size="second" outline="dark" text="挑战与击败后的收获" />
      <list var="listChlg" cell={lootCell} columns={8} rows={1} gapX={8} x={36} y={34} width={664} />
      <label var="labTimeName" outline="dark" x={36} y={128} width={330} height={32} textAlign="right" tone="soft" />
      <label var="labTime" outline="dark" x={380} y={126} width={300} height={34} size="name" bold tone="notice" />
      <label var="labChlgTime" x={36} y={172} width={300} height={30} textAlign="center" />
      <label var="labBuyTime" outline="dark" x={392} y={172} width={210} height={30} textAlign="right" />
      <Button var="btnAdd" skin="btn-plus" x={618} y={154} width={64} height={64} />
      <Button var="btnChlg" x={265} y={230} label="挑战" />
    </box>
  </ModePlace>
);
