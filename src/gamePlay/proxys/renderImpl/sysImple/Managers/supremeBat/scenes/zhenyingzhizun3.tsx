import { SupremeBatRwdCell } from '#classes';
import { PlacedDialog, RankRewardRow } from '#kit';

/** What all places get. */
export default (
  <PlacedDialog width={700} height={700} title="名次奖励">
    <list
      var="listRwd"
      cell={<RankRewardRow as={SupremeBatRwdCell} width={580} />}
      gapY={12}
      x={60}
      top={100}
      bottom={60}
      width={580}
    />
  </PlacedDialog>
);
