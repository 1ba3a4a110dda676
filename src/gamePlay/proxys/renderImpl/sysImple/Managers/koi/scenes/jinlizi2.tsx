import { KoiRoundsCell } from '#classes';
import { PlacedDialog, place, RankRewardRow } from '#kit';

/** The prizes of all days. */
export default (
  <PlacedDialog title="每日彩头" width={640} height={860}>
    <list
      var="listRounds"
      {...place(56, 96, 528, 700)}
      gapY={10}
      scroll="vertical"
      cell={<RankRewardRow as={KoiRoundsCell} gifts={4} width={528} />}
    />
  </PlacedDialog>
);
