/*
 * Lays out the window of ranking rewards: a scrolling list of tiers above a fixed row for the
 * player. Both rows hold a picture and a text for the place, and the same five-column item list.
 * Parts of the repeated tier carry a name, while single parts carry a var.
 */
import { NyCSBossRankCell } from '#classes';
import { PlacedDialog, place, whole } from '#kit';
import itemCell from '#scenes/itemCell';

/**
 * At a scale of 0.8 the item list of 500 by 100 covers 400 by 80, so from x 108 it ends at 508,
 * inside the width of 528.
 */
const tier = (
  <NyCSBossRankCell width={528} height={104}>
    <picture skin="row" {...whole} />
    <picture name="imgRank" {...place(24, 24, 56, 56)} />
    <label name="labRank" {...place(4, 34, 100, 36)} size="name" bold textAlign="center" />
    <list
      name="listItem"
      {...place(108, 12, 500, 100)}
      columns={5}
      gapX={2}
      scaleX={0.8}
      scaleY={0.8}
      cell={itemCell}
    />
  </NyCSBossRankCell>
);

/** What places in the ranking bring, and the player's own below. */
export default (
  <PlacedDialog title="排名奖励" width={640} height={980}>
    <list var="listRwd" {...place(56, 92, 528, 690)} gapY={8} scroll="vertical" cell={tier} />
    <picture var="imgArrow" skin="arrow-down" centerX={0} y={776} visible={false} />
    <box {...place(56, 820, 528, 104)}>
      <picture skin="row-selected" {...whole} />
      <picture var="imgMyRank" {...place(24, 24, 56, 56)} visible={false} />
      <label var="labRank" {...place(6, 20, 96, 64)} size="second" wrap textAlign="center" />
      <list
        var="listMyItem"
        {...place(108, 12, 500, 100)}
        columns={5}
        gapX={2}
        scaleX={0.8}
        scaleY={0.8}
        cell={itemCell}
      />
    </box>
  </PlacedDialog>
);
