import { PetStarOverviewBox } from '#classes';
import { FullList, place, SmallSheet, whole } from '#kit';
import { Constellation } from './_constellation';

const row = (
  <PetStarOverviewBox width={678} height={112}>
    <picture name="back" skin="row" {...whole} />
    <picture name="backNext" skin="row-selected" {...whole} />
    <label bgColor="#101B4E" {...place(10, 10, 104, 92)} text="" />
    <box name="star" {...place(16, 8, 96, 96)}>
      {Array.from({ length: 8 }, (_, i) => (
        <picture name={`${i + 1}`} skin="star-empty" {...place(0, 0, 14, 14)} anchorX={0.5} anchorY={0.5} />
      ))}
      <picture name="own" skin="star" {...place(0, 0, 40, 40)} anchorX={0.5} anchorY={0.5} />
    </box>
    <Constellation name="boxXingxiuCurr" side={92} bare x={16} y={10} />
    <label name="labCellNum" {...place(134, 14, 130, 40)} size="title" brush />
    <label name="labName" {...place(262, 18, 200, 34)} size="name" bold tone="notice" />
    <richText name="labDesc" {...place(134, 58, 520, 48)} size="second" wrap />
    <label name="labUnlock" {...place(134, 60, 330, 32)} size="second" tone="soft" />
    <label name="labGain" {...place(440, 18, 214, 34)} size="name" bold tone="gain" textAlign="right" />
  </PetStarOverviewBox>
);

/** All stars of a star map. */
export default (
  <SmallSheet title="星图总览" height={1060}>
    <FullList var="listXingxiu" cell={row} gapY={8} />
  </SmallSheet>
);
