/*
 * Lays out the odds of the pools: four tabs over a scrolling column with one box per star, from 5
 * down to 0. Group builds names such as labDesc5 and listStar5 from the star, so whoever fills the
 * panel finds them by number.
 */
import { SummonProCell } from '#classes';
import { FullPanel, ItemBox, SubTabs } from '#kit';

/**
 * Five cells of 124 and four gaps of 3 make 632, just the width of the lists in Group.
 */
const cell = (
  <SummonProCell width={124} height={160}>
    <ItemBox name="ctn" side={112} x={6} />
    <picture name="imgSupreme" skin="mark-limited" x={0} y={0} width={36} height={36} visible={false} />
    <label name="labName" x={-2} y={114} width={128} height={24} size="note" textAlign="center" />
    <label name="labOppo" x={-2} y={136} width={128} height={22} size="note" tone="soft" textAlign="center" />
  </SummonProCell>
);

/** All that a pool gives of one star. */
const Group = ({ star }: { star: number }) => (
  <box var={`boxStar${star}`} width={678} height={226}>
    <picture skin="card" left={0} right={0} top={0} bottom={0} />
    <richText var={`labDesc${star}`} x={24} y={14} width={630} height={30} />
    <list var={`listStar${star}`} x={23} y={56} width={632} height={160} columns={5} gapX={3} gapY={6} cell={cell} />
  </box>
);

export default (
  <FullPanel title="概率" coins={[]}>
    <SubTabs var="tabSummonPro" items={['和鸣', '长鸣', '愿力', '初鸣']} />
    <panel var="pShow" grow scroll="vertical">
      <vBox var="boxList" x={0} y={0} width={678} space={16}>
        {[5, 4, 3, 2, 1, 0].map((star) => (
          <Group star={star} />
        ))}
      </vBox>
    </panel>
  </FullPanel>
);
