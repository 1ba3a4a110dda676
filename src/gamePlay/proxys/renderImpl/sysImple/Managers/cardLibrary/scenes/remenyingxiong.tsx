/*
 * Lays out a page of cards, where a card holds a name, a details label and a sideways list of
 * heroes between two arrows. The hero cell is shared with the page of recommended teams, so a
 * change to its size shifts both lists.
 */
import { NewCardRecommBox } from '#classes';
import { FullList, FullPanel } from '#kit';
import { recommendedHero } from './_recommendedHero';

/**
 * Five heroes take 5 * 100 + 4 * 6 = 524 of the 612 wide list; a sixth needs 630, and the list has
 * to scroll. Both arrows are the same upward picture, turned a quarter to the left and to the
 * right.
 */
const band = (
  <NewCardRecommBox width={678} height={226}>
    <picture skin="card" left={0} right={0} top={0} bottom={0} />
    <label name="labName" x={28} y={16} width={400} height={40} size="title" brush />
    <label
      name="detailLabel"
      right={24}
      y={0}
      width={100}
      height={72}
      size="name"
      tone="gain"
      textAlign="right"
      mouseEnabled
      text="详情"
    />
    <picture
      name="imgUp"
      skin="arrow-up"
      x={2}
      y={112}
      width={24}
      height={24}
      rotation={-90}
      anchorX={0.5}
      anchorY={0.5}
    />
    <list name="listCard" x={30} y={74} width={612} height={134} scroll="horizontal" gapX={6} cell={recommendedHero} />
    <picture
      name="imgArrow"
      skin="arrow-up"
      x={645}
      y={112}
      width={24}
      height={24}
      rotation={90}
      anchorX={0.5}
      anchorY={0.5}
    />
  </NewCardRecommBox>
);

/** Heroes that many play. */
export default (
  <FullPanel title="热门英雄" coins={[]}>
    <FullList var="listBand" cell={band} gapY={12} />
  </FullPanel>
);
