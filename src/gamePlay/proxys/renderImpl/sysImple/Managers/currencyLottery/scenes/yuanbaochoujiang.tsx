import { Beside, Caption, DrawButtons, Help, LotteryStage, NextGoal, place, WinStrip, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

/** The counter of a jade shop, and the box on it. */
export default (
  <LotteryStage
    art="ui/lottery/jadeCounter.webp"
    artAt={place(0, 0, 678, 1206)}
    foot="#1B1018"
    living={<box var="boxEff" {...place(339, 650, 1, 1)} mouseThrough />}
  >
    <Help var="btnIntro" {...place(602, 4, 72, 72)} />
    <WinStrip list="listRec" all="btnRecord" dark />
    <NextGoal x={24} y={190} dot="imgTipGoal" />
    <Beside y={704}>
      <Caption {...place(139, 704, 400, 32)} tone="gilt" text="匣子里装着" />
      <list var="listRwd" {...place(34, 744, 610, 112)} scroll="horizontal" gapX={8} cell={rewardCell} />
      <picture var="imgMore" skin="btn-arrow" {...place(622, 766, 48, 48)} mouseEnabled={false} />
    </Beside>
    <box left={0} right={0} bottom={0} height={150} mouseThrough>
      <DrawButtons x={24} y={10} dots={['imgTipFree', 'imgTipTen']} words={['摇一次', '摇十次']} />
    </box>
    <box var="boxSkip" {...whole} mouseEnabled mouseThrough={false} visible={false} />
  </LotteryStage>
);
