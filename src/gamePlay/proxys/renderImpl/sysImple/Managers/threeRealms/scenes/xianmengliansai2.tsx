import { ThreeRealmsAwardCell } from '#classes';
import { PlacedDialog, place, RankRewardRow, SubTabs } from '#kit';

/** What each race gives. */
export default (
  <PlacedDialog width={700} height={980} title="三界战奖励">
    <SubTabs var="tabRace" x={60} y={96} width={580} items={['初争', '争锋', '问路', '敲钟']} />
    <SubTabs var="tabType" x={60} y={166} width={580} items={['宗门', '宗主', '个人']} />
    <list
      var="list"
      cell={<RankRewardRow as={ThreeRealmsAwardCell} gifts={5} width={580} />}
      scroll="vertical"
      gapY={8}
      {...place(60, 240, 580, 676)}
    />
  </PlacedDialog>
);
