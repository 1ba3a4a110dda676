import { DrawButtons, Help, LotteryStage, NextGoal, place, RoundButton, WinStrip, whole } from '#kit';
import { petSkillOnPicture } from '#scenes/_petSkill';

/** A shrine in the hills, and the spirit whom its smoke may bring. */
export default (
  <LotteryStage
    art="ui/lottery/smokeShrine.webp"
    artAt={place(0, 0, 678, 1206)}
    foot="#1A2A33"
    living={
      <>
        <box var="boxPetModel" {...place(339, 700, 1, 1)} scaleX={2.7} scaleY={2.7} />
        <box var="boxEff" {...place(239, 470, 200, 200)} mouseThrough />
        <picture skin="plate" {...place(199, 716, 280, 48)} />
        <label var="imgSkinName" {...place(199, 716, 280, 48)} size="title" brush outline="dark" textAlign="center" />
      </>
    }
  >
    <Help var="btnIntro" {...place(602, 4, 72, 72)} />
    <WinStrip />
    <NextGoal x={24} y={182} progress="labCnt" />
    <list var="listSkill" {...place(20, 316, 104, 420)} columns={1} gapY={8} cell={petSkillOnPicture} />
    <RoundButton var="btnTask" x={574} y={182} picture="ui/shenbing/book_3.png" label="札记" dot="imgTipTask" />
    <RoundButton var="btnGift" x={574} y={302} picture="nav-bag" label="香火" />
    <box left={0} right={0} bottom={0} height={244} mouseThrough>
      <picture skin="sign" {...place(129, 0, 420, 52)}>
        <label {...place(30, 11, 96, 30)} bold textAlign="right" text="再点" />
        <label var="labTime1" {...place(130, 6, 56, 40)} size="head" bold tone="notice" textAlign="center" />
        <label {...place(190, 11, 210, 30)} bold text="炷，它一定现身" />
      </picture>
      <DrawButtons x={24} y={62} free="boxLabFree" dots={['imgTipFree', 'imgTipUp']} words={['点一炷', '点十炷']} />
      <richText var="labYbTime" {...place(139, 196, 400, 34)} color="#101425" textAlign="center" />
    </box>
    <box var="boxSkip" {...whole} mouseEnabled mouseThrough={false} visible={false} />
  </LotteryStage>
);
