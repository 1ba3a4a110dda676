import { Button, Caption, Foot, Help, LotteryStage, PackRow, place, whole } from '#kit';
import itemCell from '#scenes/itemCell';

/** The pond of the lucky fish. */
export default (
  <LotteryStage art="ui/koi/koiPond.webp" artAt={place(0, 0, 678, 1060)}>
    <Help var="btnIntro" {...place(602, 4, 72, 72)} />
    <box {...place(89, 92, 500, 236)}>
      <picture skin="card-dark" {...whole} />
      <label {...place(20, 14, 460, 36)} size="name" bold tone="gilt" textAlign="center" text="今晚的彩头" />
      <list centred var="listRwd" {...place(96, 56, 308, 100)} columns={3} gapX={4} cell={itemCell} />
      <label {...place(60, 178, 180, 32)} bold textAlign="right" text="今晚十点开奖" />
      <label var="txtRewardTime" {...place(252, 172, 200, 44)} size="head" bold tone="notice" />
    </box>
    <box var="boxLeap" {...place(239, 300, 200, 200)} mouseThrough />
    <Foot>
      <Button var="lotteryNames" kind="mist" small {...place(24, 456, 150, 72)} label="得奖名单" />
      <Button var="imgWatchReward" kind="mist" small {...place(504, 456, 150, 72)} label="每日彩头" />
      <box var="selfDesc" {...place(184, 458, 310, 32)}>
        <Caption {...place(0, 0, 180, 32)} textAlign="right" text="我已投喂" />
        <label var="labNum2" {...place(190, 0, 120, 32)} bold tone="notice" outline="dark" />
      </box>
      <box var="hboxDesc1" {...place(184, 494, 310, 32)}>
        <label {...place(0, 0, 226, 32)} size="second" outline="dark" textAlign="right" text="多一个名额，还差" />
        <label var="labNum1" {...place(232, 0, 80, 32)} size="second" bold tone="notice" outline="dark" />
      </box>
      <label
        var="labdesc1"
        {...place(184, 494, 310, 32)}
        size="second"
        outline="dark"
        textAlign="center"
        text="六个名额都已开放"
      />
      <Caption var="labdesc2" {...place(184, 476, 310, 32)} text="七夜的彩头都有了去处" visible={false} />
      <list
        var="listGift"
        ground="paper"
        {...place(14, 546, 650, 470)}
        gapY={10}
        scroll="vertical"
        cell={<PackRow width={650} />}
      />
    </Foot>
  </LotteryStage>
);
