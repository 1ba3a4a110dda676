import { TotalChargeCell } from '#classes';
import { Button, PlacedDialog, place, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

const milestone = (
  <TotalChargeCell width={540} height={160}>
    <picture skin="row" {...whole} />
    <richText name="condition" {...place(22, 14, 380, 32)} />
    <label name="current" {...place(400, 14, 118, 32)} bold tone="notice" textAlign="right" />
    <list name="rewardList" {...place(22, 56, 300, 92)} columns={3} gapX={12} cell={rewardCell} />
    <Button name="btnGet" kind="gold" small x={372} y={64} label="领取" />
  </TotalChargeCell>
);

/** The milestones of a track. */
export default (
  <PlacedDialog width={660} height={900} title="积分奖励" titleVar="labPanelTitle">
    <list var="rewards" {...place(60, 96, 540, 730)} gapY={10} scroll="vertical" cell={milestone} />
  </PlacedDialog>
);
