/*
 * Lays out a growing dialog with two lists above its close button: held things to be used, then
 * offers of gold. The constants `held` and `gold` are the cells that the lists repeat, so a change
 * to one of them shows in each of its rows.
 */
import { EditorImg, GoldBox, HeldCell } from '#classes';
import { Button, GrowingDialog, RedDot } from '#kit';

/**
 * btnGet and adBtn lie on the same spot, so just one of them may be visible at a time; adBtn
 * starts hidden.
 */
const gold = (
  <GoldBox width={470} height={124}>
    <picture name="back" skin="row" left={0} right={0} top={0} bottom={0} />
    <picture skin="coin-gold" x={18} y={34} width={56} height={56} />
    <label name="labCount" x={86} y={24} width={200} height={34} size="name" bold />
    <hBox name="boxTime" x={86} y={66} height={30} space={4}>
      <label name="labTime" size="second" tone="soft" />
      <label size="second" tone="soft" text="小时巡泽 · 今日剩" />
      <label name="labLeftCnt" size="second" bold />
    </hBox>
    <Button name="btnGet" kind="gold" small x={304} y={26} width={150}>
      <EditorImg name="icon" x={22} y={20} width={32} height={32} />
      <label
        name="labPrice"
        left={30}
        right={10}
        top={0}
        bottom={0}
        size="name"
        bold
        color="#4B2E1D"
        textAlign="center"
      />
      <RedDot name="dot" />
    </Button>
    <Button name="adBtn" kind="mist" small x={304} y={26} width={150} label="看广告" visible={false} />
  </GoldBox>
);

const held = (
  <HeldCell width={470} height={84}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <label name="labHeld" x={22} width={280} centerY={0} />
    <Button name="btnUse" kind="gold" small x={304} y={6} width={150} />
  </HeldCell>
);

/**
 * The height of listGold follows from its cell: three rows of 124 and two gaps of 12 make 396.
 */
export default (
  <GrowingDialog title="点金">
    <list var="listHeld" centerX={0} cell={held} scroll="vertical" width={470} height={84} gapY={12} />
    <list var="listGold" centerX={0} cell={gold} width={470} height={396} gapY={12} rows={3} />
    <Button var="btnClose" centerX={0} kind="neutral" label="关闭" />
  </GrowingDialog>
);
