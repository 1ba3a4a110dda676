import { ViewSwitcher } from '#classes';
import { Button, Choice, DrawButtons, LotteryStage, NextGoal, place, whole } from '#kit';
import { Stars } from '#scenes/_stars';
import type { Skin } from '#skins';

/** The hero whom the bell is to bring stands on the altar. */
export default (
  <LotteryStage art="ui/modes/summonAltar.webp" artAt={place(-36, -250, 750, 1334)}>
    <Button var="btnIntro" skin="btn-help" {...place(602, 4, 72, 72)} />
    <box var="boxPmodel" {...place(139, 130, 400, 470)} mouseEnabled mouseThrough={false} />
    <picture skin="burst" {...place(89, 120, 500, 500)} alpha={0.3} />
    <box var="boxModel" {...place(339, 590, 1, 1)} scaleX={1.8} scaleY={1.8} />
    <Button var="btnAdd" skin="btn-plus" {...place(303, 330, 72, 72)} />
    <label
      var="labTip"
      {...place(139, 420, 400, 40)}
      size="name"
      bold
      outline="dark"
      textAlign="center"
      text="选一位心愿英雄"
    />
    <NextGoal {...{ x: 24, y: 92 }} />
    <Button var="btnGift" skin="btn-round" {...place(578, 92, 80, 80)}>
      <box var="boxGiftEff" {...place(24, 50, 80, 80)} scaleX={0.4} scaleY={0.4} mouseThrough />
      <picture skin="nav-bag" {...place(14, 12, 52, 52)} />
      <label {...place(-20, 76, 120, 28)} size="second" bold outline="dark" textAlign="center" text="行囊" />
    </Button>
    <Button var="btnCard" kind="mist" small {...place(508, 536, 150, 72)} label="换一位" />
    <box var="boxCard" {...place(139, 604, 400, 96)} mouseThrough visible={false}>
      <picture skin="plate" {...place(60, 0, 280, 48)} />
      <box var="imgType" {...place(48, 0, 48, 48)}>
        <ViewSwitcher />
        {['0', '1', '2', '3', '4', '5', '6'].map((camp) => (
          <picture name={`${camp}|${camp}_1`} skin={`camp-${camp}` as Skin} {...whole} />
        ))}
      </box>
      <label var="labName" {...place(60, 0, 280, 48)} size="title" brush outline="dark" textAlign="center" />
      <picture var="imgJob" {...place(302, 4, 40, 40)} />
      <label var="labLocation" {...place(344, 8, 90, 32)} size="second" bold outline="dark" />
      <Stars var="listStar" x={85} y={54} width={230} />
    </box>
    <box left={0} right={0} bottom={0} height={252} mouseThrough>
      <picture var="imgTime" skin="sign" {...place(159, 0, 360, 52)}>
        <label {...place(36, 11, 66, 30)} bold textAlign="right" text="再鸣" />
        <label var="labTime1" {...place(106, 6, 56, 40)} size="head" bold tone="notice" textAlign="center" />
        <label {...place(166, 11, 170, 30)} bold text="次，他一定来" />
      </picture>
      <label {...place(30, 66, 150, 30)} size="second" text="今日鸣玉还可鸣" />
      <label var="ybTimesLab" {...place(182, 66, 60, 30)} bold tone="gilt" />
      <box {...place(470, 48, 190, 72)}>
        <Choice var="checkCrazy" label="百声连鸣" />
      </box>
      <box {...place(24, 112, 630, 126)} mouseThrough>
        <DrawButtons
          {...{ x: 0, y: 0 }}
          buttons={['btnOne', 'btnTen']}
          costs={['boxCost', 'boxCost1']}
          dots={['imgTipFree', 'imgTipUp']}
          words={['鸣一声', '鸣十声']}
        />
        <Button var="btnCrazy" x={330} y={46} width={300} label="连鸣" visible={false} />
      </box>
    </box>
  </LotteryStage>
);
