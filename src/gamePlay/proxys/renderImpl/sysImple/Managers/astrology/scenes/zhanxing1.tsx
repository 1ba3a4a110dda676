/*
 * Lays out a scrolling dialog of reward previews, where each entry of `listRwd` shows a name above
 * its own rewards, five to a line. Entries keep their own heights, so longer reward lists fit.
 */
import { AstrologyPreviewCell } from '#classes';
import { PlacedDialog, place, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

const ring = (
  <AstrologyPreviewCell width={528} height={160}>
    <picture skin="card" {...whole} />
    <label name="labName" {...place(24, 14, 300, 36)} size="name" bold />
    <list name="listItem" {...place(24, 56, 480, 88)} columns={5} gapX={10} gapY={8} cell={rewardCell} />
  </AstrologyPreviewCell>
);

/** What both rings hold. */
export default (
  <PlacedDialog title="奖励预览" width={640} height={900}>
    <list var="listRwd" {...place(56, 96, 528, 732)} scroll="vertical" gapY={16} ownRowHeights cell={ring} />
  </PlacedDialog>
);
