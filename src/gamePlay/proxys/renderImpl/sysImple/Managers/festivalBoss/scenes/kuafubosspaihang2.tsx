/*
 * Lays out the damage ranking: a scrolling list of rows and, beneath it, a fixed row for the
 * player with the same columns. The picture and the text for a place overlap in both, so code has
 * to decide which one shows; in the player's row the picture starts hidden.
 */
import { NyCSBossRankCell } from '#classes';
import { FullList, PlacedDialog, place, whole } from '#kit';

/**
 * The frame of 78 begins 7 to the left of and above the head of 64, which leaves an even rim of 7.
 * The player's row keeps the same offsets, so move both parts together.
 */
const row = (
  <NyCSBossRankCell width={528} height={84}>
    <picture skin="row" {...whole} />
    <picture name="imgRank" {...place(18, 14, 56, 56)} />
    <label name="labRank" {...place(4, 22, 84, 40)} size="head" bold textAlign="center" />
    <picture name="imgHead" {...place(98, 10, 64, 64)} />
    <picture name="imgFrame" skin="avatar-frame" {...place(91, 3, 78, 78)} />
    <label name="name" {...place(180, 25, 200, 34)} size="name" bold />
    <label name="val" {...place(384, 25, 126, 34)} bold tone="notice" textAlign="right" />
  </NyCSBossRankCell>
);

/** Who has hurt the boss of the fair most, and the player below. */
export default (
  <PlacedDialog title="伤害排名" width={640} height={980}>
    <FullList var="listRank" {...place(56, 92, 528, 690)} gapY={8} cell={row} ink="cat" empty="还没有人动过手" />
    <picture var="imgArrow" skin="arrow-down" centerX={0} y={776} visible={false} />
    <box {...place(56, 820, 528, 96)}>
      <picture skin="row-selected" {...whole} />
      <picture var="imgRank" {...place(24, 20, 56, 56)} visible={false} />
      <label var="myClanRank" {...place(6, 16, 92, 64)} size="second" wrap textAlign="center" />
      <picture var="imgMyHead" {...place(108, 16, 64, 64)} />
      <picture var="imgMyFrame" skin="avatar-frame" {...place(101, 9, 78, 78)} />
      <label var="myClanName" {...place(190, 31, 190, 34)} size="name" bold />
      <label var="myClanScore" {...place(384, 31, 126, 34)} bold tone="notice" textAlign="right" />
    </box>
  </PlacedDialog>
);
