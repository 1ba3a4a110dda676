import { Button, LotteryStage, NextGoal, place } from '#kit';

/** The bell at a festival, and the next gift for ringing it. */
export default (
  <LotteryStage
    art="ui/common/summonAltar.webp"
    artAt={place(-149, -521, 976, 1736)}
    living={
      <box {...place(119, 84, 440, 660)}>
        <picture skin="ui/zhaohuan/summonBell.webp" width={440} height={660} />
        <label {...place(190, 288, 60, 48)} size="head" brush tone="title" textAlign="center" text="太" />
        <label {...place(190, 334, 60, 48)} size="head" brush tone="title" textAlign="center" text="初" />
      </box>
    }
  >
    <NextGoal x={562} y={96} />
    <box left={0} right={0} bottom={0} height={252} mouseThrough>
      <picture skin="sign" {...place(159, 56, 360, 52)}>
        <label {...place(30, 11, 130, 30)} bold textAlign="right" text="节中已鸣" />
        <label var="labCount" {...place(166, 6, 90, 40)} size="head" bold tone="notice" textAlign="center" />
        <label {...place(262, 11, 60, 30)} bold text="声" />
      </picture>
      <Button var="btnRing" x={189} y={142} width={300} label="去鸣钟" />
    </box>
  </LotteryStage>
);
