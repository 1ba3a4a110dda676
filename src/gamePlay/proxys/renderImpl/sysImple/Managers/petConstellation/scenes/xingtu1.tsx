import { PetStarOverviewBox } from '#classes';
import { FullList, place, SmallSheet, whole } from '#kit';
import { Constellation } from './_constellation';

const row = (
  <PetStarOverviewBox width={678} height={124}>
    <picture name="back" skin="row" {...whole} />
    <label name="labCellNum" {...place(14, 40, 44, 44)} size="head" bold tone="gilt" textAlign="center" />
    <picture name="imgWuXingxiu" skin="cell-empty" {...place(66, 14, 96, 96)} />
    <picture name="imgLock" skin="lock" {...place(92, 38, 46, 46)} />
    <Constellation name="boxXingxiuCurr" side={96} bare x={66} y={14} />
    <label name="labName" {...place(182, 16, 300, 34)} size="name" bold />
    <richText name="labDesc" {...place(182, 52, 470, 60)} size="second" wrap />
    <label name="labZanwu" {...place(182, 44, 300, 34)} tone="off" text="还空着" />
    <label name="labUnlock" {...place(182, 44, 440, 34)} tone="soft" />
    <label name="labCanUnlock" {...place(182, 44, 300, 34)} bold tone="gain" text="可以打开了" />
  </PetStarOverviewBox>
);

/** All boxes of a star map. */
export default (
  <SmallSheet title="星图总览" height={1000}>
    <FullList var="listXingxiu" cell={row} gapY={10} />
  </SmallSheet>
);
