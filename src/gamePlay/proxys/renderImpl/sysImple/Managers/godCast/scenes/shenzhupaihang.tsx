/*
 * Lays out a full-page ranking whose rows show place, portrait, name, difficulty and stars, with a
 * line of text for an empty list.
 */
import { GodCastRankCell } from '#classes';
import { FullList, FullPanel, place, whole } from '#kit';

/**
 * `imgRank` and `labRank` cover the same spot, so a row needs just one of them. `val` follows the
 * word for difficulty, while `dif` follows the star.
 */
const row = (
  <GodCastRankCell width={678} height={92}>
    <picture skin="row" {...whole} />
    <picture name="imgRank" {...place(20, 18, 56, 56)} />
    <label name="labRank" {...place(4, 28, 92, 36)} size="name" bold textAlign="center" />
    <picture name="imgHead" {...place(108, 14, 64, 64)} />
    <picture name="imgFrame" skin="avatar-frame" {...place(101, 7, 78, 78)} />
    <label name="name" {...place(196, 28, 240, 36)} size="name" bold />
    <label {...place(436, 32, 54, 28)} size="second" tone="soft" text="难度" />
    <label name="val" {...place(490, 28, 40, 36)} size="name" bold />
    <picture skin="star" {...place(546, 28, 36, 36)} />
    <label name="dif" {...place(590, 28, 70, 36)} size="name" bold tone="notice" />
  </GodCastRankCell>
);

/** Who has held both pillars best. */
export default (
  <FullPanel title="守柱榜" coins={[]}>
    <FullList var="listRank" cell={row} gapY={8} empty="还没有人守住过" ink="cat" />
  </FullPanel>
);
