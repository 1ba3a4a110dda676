import { DrawButtons, Help, LotteryStage, NextGoal, place, RoundButton, whole } from '#kit';

/** Above the clouds: a rope, and what hangs on it. */
export default (
  <LotteryStage
    art="ui/lottery/cloudRope.webp"
    artAt={place(0, 0, 678, 1206)}
    foot="#3E6E86"
    living={<box var="treasureBox" {...place(339, 690, 1, 1)} mouseThrough />}
  >
    <Help var="btnTips" {...place(602, 4, 72, 72)} />
    <NextGoal x={24} y={92} />
    <RoundButton var="btnGift" x={574} y={92} picture="nav-bag" label="绳铺" shines />
    <RoundButton var="btnCardTrain" x={574} y={212} picture="nav-shop" label="仙器铺" />
    <RoundButton var="btnConvert" x={574} y={332} picture="icon/clapper_638000.png" label="换仙器" />
    <box left={0} right={0} bottom={0} height={220} mouseThrough>
      <picture skin="sign" {...place(89, 0, 500, 52)}>
        <label var="labRwdTips" {...place(20, 11, 460, 30)} size="second" bold textAlign="center" />
      </picture>
      <DrawButtons
        x={24}
        y={58}
        buttons={['btnOne', 'btnTen']}
        dots={['freedot', 'tipTen']}
        free="textFree"
        words={['拉一次', '拉十次']}
      />
      <label
        var="labYbTime"
        {...place(89, 186, 500, 28)}
        size="second"
        tone="soft"
        ground="ink"
        outline="dark"
        textAlign="center"
      />
    </box>
    <box var="boxSkip" {...whole} mouseEnabled mouseThrough={false} visible={false} />
  </LotteryStage>
);
