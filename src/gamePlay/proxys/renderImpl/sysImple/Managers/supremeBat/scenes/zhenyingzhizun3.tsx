import { SupremeBatRwdCell } from '#classes';
import { PlacedDialog, RankRewardRow } from '#kit';

/** What all places get. */
export default (
  <PlacedDialog width={700} height={820} title="名次奖励">
    <list
      var="listRwd"
      cell={<RankRewardRow as={SupremeBatRwdCell} gifts={4} width={580} />}
      gapY={12}
      scroll="vertical"
      x={60}
      top={100}
      bottom={60}
      width={580}
    />
  </PlacedDialog>
);
