/*
 * Lays out the page of the shared bosses from top to bottom: a strip to choose from, the stage
 * with the chosen boss, the harm done so far, and at the foot the prizes with the button to
 * challenge. Pieces with a `var` are those that code reaches by that name, as the test does with
 * listBoss, timeBox and btnChlg, so renaming one breaks its users.
 */
import { CSBossCell } from '#classes';
import { BossStage, Button, ModePlace, RoundButton, signedLoot, TopHarm, whole } from '#kit';

/**
 * The template that listBoss repeats. selectBox stands out by 6 on each side (88 + 2 * 6 = 100),
 * and the list's gap of 12 keeps the frames of neighbours apart. lock and kill share one corner,
 * so showing both would cover one with the other.
 */
const boss = (
  <CSBossCell width={88} height={88} mouseEnabled>
    <picture skin="ring-red" x={0} y={0} width={88} height={88} />
    <picture name="icon" skin="icon/hero_8009.png" x={7} y={7} width={74} height={74} />
    <picture name="selectBox" skin="cell-selected" x={-6} y={-6} width={100} height={100} visible={false} />
    <picture name="lock" skin="lock" x={54} y={54} width={32} height={32} />
    <picture name="kill" skin="check-on" x={54} y={54} width={34} height={34} />
  </CSBossCell>
);

/**
 * The strip ends at 114 + 96 = 210, just above the stage at 232. imgDangerhp and timeBox start
 * hidden and wait for code to show them. The foot hangs on the bottom edge, and its shade comes
 * before the box so that it is drawn beneath the prizes and the button.
 */
export default (
  <ModePlace title="跨泽首领" picture="ui/arena/bossMere.webp" back="" help="btnTip" height={1238} high={1334}>
    <list
      var="listBoss"
      cell={boss}
      scroll="horizontal"
      selectEnabled
      x={66}
      y={114}
      width={618}
      height={96}
      gapX={12}
    />
    <picture var="imgPrev" skin="btn-arrow" x={52} y={138} width={40} height={40} scaleX={-1} />
    <picture var="imgNext" skin="btn-arrow" x={698} y={140} width={40} height={40} />
    <BossStage y={232} lower={0.4}>
      <box var="imgDangerhp" x={36} y={54} width={678} height={34} visible={false}>
        <picture skin="badge" {...whole} />
        <label {...whole} bold textAlign="center" text="气息将绝，再添一把力" />
      </box>
      <box var="timeBox" x={225} y={330} width={300} height={96} visible={false}>
        <picture skin="card-dark" {...whole} alpha={0.85} />
        <label x={0} y={10} width={300} height={28} size="second" tone="notice" textAlign="center" text="回来还要" />
        <label var="labTime" x={0} y={40} width={300} height={44} size="head" bold tone="title" textAlign="center" />
      </box>
    </BossStage>
    <TopHarm list="listDmg" x={30} y={330} />
    <RoundButton var="btnDetail" picture="mark-rank" label="讨伐榜" x={636} y={336} />
    <picture skin="shade-foot" left={0} right={0} bottom={0} height={420} />
    <box x={0} width={750} bottom={0} height={300} mouseThrough>
      <list var="listChlg" cell={signedLoot} scroll="horizontal" x={36} y={0} width={678} height={116} gapX={10} />
      <label var="labLuck" x={36} y={116} width={678} height={26} size="note" textAlign="center" />
      <label var="labChlgTime" x={225} y={144} width={300} height={28} textAlign="center" />
      <Button var="btnChlg" x={265} y={176} label="挑战" />
    </box>
  </ModePlace>
);
