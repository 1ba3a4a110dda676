import { EffBox, GoldEggNewBox, GoldEggNewRoundBox } from '#classes';
import { Broad, Button, Cost, Help, ItemBox, LotteryStage, Odds, Progress, place, RedDot, whole } from '#kit';

const egg = (
  <GoldEggNewBox width={108} height={108} ground="ink">
    <picture name="imgDi" skin="cell-empty-dark" {...whole} />
    <ItemBox name="ctn" side={100} x={4} y={4} />
    <picture name="imgEgg" skin="icon/egg_672081.png" {...place(12, 10, 84, 84)} />
    <picture name="boxSelect" skin="check-on" {...place(68, 4, 36, 36)} visible={false} />
    <box name="effect" {...place(54, 60, 1, 1)} mouseThrough visible={false}>
      <EffBox _effID="1192" _loop={false} />
    </box>
  </GoldEggNewBox>
);

const STEP = 116;
/** Beside their rows, below their columns, and in the corner that of all. */
const prizeOf = (line: number) => {
  const [column, row] = line === 8 ? [4, 4] : line < 4 ? [4, line] : [line - 4, 4];
  return (
    <GoldEggNewBox name={`${line}`} {...place(53 + column * STEP, 226 + row * STEP, 108, 108)} ground="ink">
      <picture skin={line === 8 ? 'cell-orange' : 'cell-purple'} {...whole} />
      <ItemBox name="ctn" side={92} x={8} y={8} />
      <box name="effCanRec" {...whole} mouseThrough visible={false}>
        <picture skin="cell-selected" {...whole} />
        <RedDot />
      </box>
      <picture name="boxSelect" skin="check-on" {...place(36, 36, 36, 36)} visible={false} />
    </GoldEggNewBox>
  );
};

const round = (
  <GoldEggNewRoundBox width={166} height={108} ground="ink">
    <Progress name="proBar" {...place(0, 34, 26, 14)} />
    <ItemBox name="prize0" side={66} x={28} y={7} />
    <ItemBox name="prize1" side={66} x={98} y={7} />
    <picture name="boxSelect" skin="check-on" {...place(78, 22, 36, 36)} visible={false} />
    <RedDot name="imgTipRwd" right={-2} top={-4} />
    <label name="labCnt" {...place(28, 80, 136, 26)} size="second" bold textAlign="center" />
  </GoldEggNewRoundBox>
);

/** Sixteen eggs, with a prize for each line of them. */
export default (
  <LotteryStage grows art="ui/lottery/eggBarn.webp" artAt={place(0, 0, 678, 1206)} foot="#2A1B16">
    <Help var="btnCusIntro" {...place(602, 4, 72, 72)} />
    <picture skin="card-dark" {...place(14, 78, 650, 134)} />
    <label {...place(26, 96, 76, 28)} size="second" tone="soft" textAlign="center" text="第几轮" />
    <label var="labCurRev" {...place(20, 126, 42, 44)} size="head" bold tone="notice" textAlign="right" />
    <label var="labTotalRev" {...place(64, 134, 46, 32)} bold />
    <list var="listRwd" {...place(112, 92, 546, 108)} scroll="horizontal" gapX={0} cell={round} />
    <Broad most={1.13} share={0.35}>
      <label bgColor="#101425" alpha={0.82} {...place(45, 218, 588, 588)} text="" />
      <picture skin="frame-ink" {...place(41, 214, 596, 596)} mouseThrough />
      <list var="listEgg" {...place(53, 226, 456, 456)} columns={4} gapX={8} gapY={8} cell={egg} />
      {Array.from({ length: 9 }, (_, line) => prizeOf(line))}
      <box var="effBox" {...place(281, 460, 1, 1)} mouseThrough visible={false}>
        <EffBox _effID="50001" _loop={false} />
      </box>
    </Broad>
    <box left={0} right={0} bottom={0} height={180} mouseThrough>
      <picture skin="pill" {...place(24, 84, 150, 44)}>
        <picture skin="icon/hammer_672080.png" {...place(8, 4, 36, 36)} />
        <label var="itemCount" {...place(52, 7, 90, 30)} bold />
      </picture>
      <Cost var="listCost" x={269} y={16} />
      <picture var="labFree" skin="pill" {...place(269, 16, 140, 40)} visible={false}>
        <label {...whole} bold tone="gain" textAlign="center" text="本次免费" />
      </picture>
      <Odds x={510} y={80} />
      <Button var="btnSmashEggs" x={189} y={62} width={300} label="砸蛋" dot="imgSmashEggsTip" />
      <Button var="btnOneKey" kind="gold" x={189} y={62} width={300} label="全部领取" dot="imgOneKeyTip" />
      <Button var="btnNext" x={189} y={62} width={300} label="下一轮" dot="imgNextTip" />
    </box>
  </LotteryStage>
);
