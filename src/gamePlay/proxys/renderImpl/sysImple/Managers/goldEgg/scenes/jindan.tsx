import { Button, DrawButtons, Help, LotteryStage, NextGoal, place, RoundButton, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

/** A golden egg on straw. */
export default (
  <LotteryStage
    art="ui/lottery/eggBarn.webp"
    artAt={place(0, 0, 678, 1206)}
    foot="#2A1B16"
    living={<box var="boxEff" {...place(339, 712, 1, 1)} scaleX={2.4} scaleY={2.4} mouseThrough />}
  >
    <Help var="btnIntro" {...place(602, 4, 72, 72)} />
    <picture skin="card-dark" {...place(20, 80, 638, 112)} />
    <list var="listRwd" {...place(30, 92, 618, 90)} scroll="horizontal" gapX={8} cell={rewardCell} />
    <NextGoal x={24} y={212} icon="imgIcon" dot="imgTipPhase" />
    <RoundButton var="btnVault" x={574} y={212} picture="nav-bag" label="蛋里有啥" />
    <box left={0} right={0} bottom={0} height={220} mouseThrough>
      <picture skin="pill" {...place(229, 8, 220, 44)}>
        <picture skin="icon/hammer_701163.png" {...place(8, 4, 36, 36)} />
        <label var="labItem" {...place(52, 7, 100, 30)} bold />
      </picture>
      <Button var="btnAdd" skin="btn-plus" {...place(416, 0, 60, 60)} />
      <DrawButtons
        x={24}
        y={62}
        buttons={['btnOne', 'btnTen']}
        costs={['boxOne', 'boxTen']}
        dots={['imgTipOne', 'imgTipTen']}
        words={['砸一下', '砸十下']}
      />
      <label {...place(214, 190, 170, 28)} size="second" outline="dark" textAlign="right" text="今日免费次数" />
      <label var="labFreeNum" {...place(392, 190, 60, 28)} size="second" bold tone="notice" outline="dark" />
    </box>
    <box var="boxSkip" {...whole} mouseEnabled mouseThrough={false} visible={false} />
  </LotteryStage>
);
