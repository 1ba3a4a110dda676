import { ModelBox } from '#classes';
import { Button, Help, LotteryStage, place, RoundButton, signedLoot, TopHarm, whole } from '#kit';

/** The boss of the lantern fair by the water. */
export default (
  <LotteryStage
    art="ui/fest/lanternMere.webp"
    artAt={place(-36, 0, 750, 1060)}
    living={
      <>
        <box var="img0" {...place(339, 650, 1, 1)}>
          <ModelBox flip wide={480} high={430} />
        </box>
        <picture skin="sign" {...place(139, 672, 400, 84)}>
          <label var="labName" {...place(20, 8, 200, 40)} size="head" brush tone="title" textAlign="right" />
          <label {...place(232, 14, 30, 30)} size="second" tone="soft" text="第" />
          <label var="labLev" {...place(258, 8, 44, 40)} size="head" bold tone="notice" textAlign="center" />
          <label {...place(304, 14, 30, 30)} size="second" tone="soft" text="级" />
          <richText var="html" {...place(20, 50, 360, 26)} textAlign="center" />
        </picture>
      </>
    }
  >
    <Help var="btnIntro" {...place(602, 4, 72, 72)} />
    <TopHarm list="listRank" x={20} y={84} />
    <Button var="labRankDetail" kind="mist" small {...place(20, 210, 130, 60)} label="榜单" />
    <RoundButton var="btnRankRwd" picture="chest" label="排名奖励" x={574} y={90} />
    <RoundButton var="btnStr" picture="mark-war" label="增益" x={574} y={210} />
    <RoundButton var="btnFmt" picture="nav-hero" label="阵容" x={574} y={330} />
    <box left={0} right={0} bottom={0} height={250} mouseThrough>
      <picture skin="shade-foot" {...whole} />
      <list var="listItems" {...place(82, -20, 514, 116)} columns={5} gapX={21} cell={signedLoot} />
      <label {...place(30, 118, 150, 32)} textAlign="right" text="今日还可挑战" />
      <label var="labRestCnt" {...place(190, 114, 50, 38)} size="name" bold tone="notice" />
      <label {...place(356, 118, 150, 32)} tone="soft" textAlign="right" text="还可购买" />
      <label var="labBuyCtn" {...place(516, 114, 50, 38)} size="name" bold />
      <Button var="btnBuy" skin="btn-plus" {...place(570, 98, 64, 64)} />
      <Button var="btnBattle" x={189} y={168} width={300} label="挑战" />
    </box>
  </LotteryStage>
);
