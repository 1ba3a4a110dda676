import { PlacedDialog, place, RankRewardRow, SubTabs, whole } from '#kit';

/** What the floors of the corridor give. */
export default (
  <PlacedDialog width={700} height={980} title="渊廊奖励">
    <SubTabs var="tabRwd" x={216} y={84} width={270} items={['廊中', '尽头']} />
    <label var="tip2" {...place(60, 164, 580, 28)} size="second" tone="soft" textAlign="center" />
    <label var="tip1" {...place(60, 194, 580, 28)} size="second" tone="soft" textAlign="center" />
    <box var="boxRwd" x={60} top={234} bottom={64} width={580}>
      <list var="listRwd" {...whole} cell={<RankRewardRow width={580} />} scroll="vertical" gapY={10} />
    </box>
  </PlacedDialog>
);
