import { Beside, Button, Caption, DrawButtons, Help, LotteryStage, NextGoal, place, Shine, whole } from '#kit';
import { petSkillOnPicture } from '#scenes/_petSkill';

/** A clearing in the hills, and the pet that is wished for. */
export default (
  <LotteryStage
    art="ui/pet/petYard.webp"
    artAt={place(-167, -150, 1012, 1215)}
    living={
      <>
        <box var="boxPmodel" {...place(159, 430, 360, 340)} mouseEnabled mouseThrough={false} />
        <box var="boxPlay" {...place(339, 590, 1, 170)} mouseThrough />
        <box var="boxModel" {...place(339, 760, 1, 1)} scaleX={2.7} scaleY={2.7} />
        <Button var="btnAdd" skin="btn-plus" {...place(303, 590, 72, 72)} />
        <Caption var="labTip" {...place(139, 676, 400, 40)} size="name" text="选一只心愿灵宠" />
      </>
    }
  >
    <Help var="btnIntro" {...place(602, 4, 72, 72)} />
    <NextGoal x={24} y={92} />
    <Button var="btnGift" skin="btn-round" {...place(578, 92, 80, 80)}>
      <Shine />
      <picture skin="nav-bag" {...place(14, 12, 52, 52)} />
      <Caption {...place(-20, 76, 120, 28)} size="second" text="礼包" />
    </Button>
    <Beside y={760}>
      <Button var="btnCard" kind="mist" small {...place(508, 700, 150, 72)} label="换一只" />
    </Beside>
    <box var="boxCard" {...place(0, 230, 678, 620)} mouseThrough visible={false}>
      <Beside y={790}>
        <picture var="boxNameLine" skin="plate" {...place(199, 560, 280, 48)} />
        <label var="labName" {...place(199, 560, 280, 48)} size="title" brush outline="dark" textAlign="center" />
      </Beside>
      <list var="listSkill" {...place(20, 0, 104, 520)} columns={1} gapY={8} cell={petSkillOnPicture} />
    </box>
    <box left={0} right={0} bottom={0} height={206} mouseThrough>
      <picture var="img1" skin="sign" {...place(159, 0, 360, 52)}>
        <label {...place(36, 11, 66, 30)} bold textAlign="right" text="再吹" />
        <label var="labNum" {...place(106, 6, 56, 40)} size="head" bold tone="notice" textAlign="center" />
        <label {...place(166, 11, 170, 30)} bold text="次，它一定来" />
      </picture>
      <DrawButtons
        x={24}
        y={66}
        buttons={['btnOne', 'btnTen']}
        costs={['boxCost2', 'boxCost3']}
        dots={['imgTipFree', 'imgTipTen']}
        words={['吹一声', '吹十声']}
      />
    </box>
    <box var="boxSkip" {...whole} mouseEnabled mouseThrough={false} visible={false} />
  </LotteryStage>
);
