import { Button, PlacedDialog, place } from '#kit';
import rewardCell from '#scenes/rewardCell';

/** Travels that go on by themselves. */
export default (
  <PlacedDialog width={680} height={800} title="自动游历">
    <picture skin="card" {...place(60, 92, 560, 176)}>
      <label var="labName" {...place(24, 14, 300, 44)} size="title" brush />
      <label var="labCnt" {...place(24, 66, 500, 32)} />
      <label var="labSpecialEventCount" {...place(24, 100, 300, 32)} tone="soft" />
      <label {...place(24, 134, 180, 30)} size="second" tone="soft" text="每次耗费" />
      <picture var="imgCost" skin="icon/boots_667180.png" {...place(116, 130, 34, 34)} />
      <label var="labCost" {...place(154, 134, 60, 30)} size="second" bold />
      <label {...place(330, 134, 80, 30)} size="second" tone="soft" text="现有" />
      <picture var="imgWealth" skin="icon/boots_667180.png" {...place(388, 130, 34, 34)} />
      <label var="labWealth" {...place(426, 134, 80, 30)} size="second" bold />
    </picture>
    <label {...place(66, 284, 300, 32)} tone="soft" text="一路攒下的" />
    <picture skin="card" {...place(60, 322, 560, 230)} />
    <list
      var="listRwd"
      cell={rewardCell}
      scroll="vertical"
      columns={5}
      gapX={16}
      gapY={12}
      {...place(78, 340, 524, 194)}
    />
    <label var="Nothing" {...place(60, 322, 560, 230)} tone="off" textAlign="center" text="还没有攒下东西" />
    <label
      {...place(60, 562, 560, 60)}
      size="second"
      tone="soft"
      wrap
      textAlign="center"
      text="脚力一够就上路，离开游戏也不停。异兽和问答会留着等你。"
    />
    <Button var="btnGetReward" kind="gold" label="收下" {...place(104, 640, 220, 80)} />
    <Button var="btnAutoTravel" label="开始" {...place(356, 640, 220, 80)} />
    <Button var="btnStopAutoTravel" kind="neutral" label="停下" {...place(356, 640, 220, 80)} />
  </PlacedDialog>
);
