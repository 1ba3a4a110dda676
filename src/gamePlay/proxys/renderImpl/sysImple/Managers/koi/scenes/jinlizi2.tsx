import { KoiRoundsCell } from '#classes';
import { PlacedDialog, place, whole } from '#kit';
import itemCell from '#scenes/itemCell';

const day = (
  <KoiRoundsCell width={528} height={128}>
    <picture skin="row" {...whole} />
    <label name="txtRound" {...place(28, 46, 130, 36)} size="name" bold />
    <list name="listRewards" {...place(176, 14, 330, 100)} columns={3} gapX={8} cell={itemCell} />
  </KoiRoundsCell>
);

/** The prizes of all days. */
export default (
  <PlacedDialog title="每日彩头" width={640} height={860}>
    <list var="listRounds" {...place(56, 96, 528, 700)} gapY={10} scroll="vertical" cell={day} />
  </PlacedDialog>
);
