/*
 * Lays out a panel that lists finished series, with two sides to a row.
 */
import { ZhuwangVedioCell } from '#classes';
import { Button, Caption, FullList, FullPanel, place } from '#kit';

/**
 * The digit n ends the names of one side's elements, and x moves that side as a whole. The
 * portrait of 64 sits 7 inside the frame of 78, which leaves an even rim: (78 - 64) / 2 = 7.
 */
const side = (n: 1 | 2, x: number) => [
  <picture name={`head${n}`} {...place(x + 7, 51, 64, 64)} />,
  <picture name={`border${n}`} skin="avatar-frame" {...place(x, 44, 78, 78)} />,
  <label name={`name${n}`} {...place(x + 88, 46, 176, 32)} bold />,
  <Caption name={`lev${n}`} {...place(x + 46, 100, 34, 24)} size="note" textAlign="right" />,
  <label name={`cp${n}`} {...place(x + 88, 82, 176, 28)} size="second" tone="soft" />,
  <picture name={`res${n}`} {...place(x + 210, 2, 44, 44)} />,
];

/**
 * Side 1 starts at 18 and its name label ends at 18 + 88 + 176 = 282, so side 2 can begin at 292.
 */
const series = (
  <ZhuwangVedioCell width={678} height={188}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <label name="labTime" {...place(22, 12, 220, 28)} size="note" tone="soft" />
    {side(1, 18)}
    {side(2, 292)}
    <label name="pt2" {...place(22, 142, 104, 30)} size="second" tone="soft" />
    <label name="pt1" {...place(128, 140, 60, 34)} size="name" bold />
    <picture name="imgPtArrow1" {...place(188, 140, 30, 30)} />
    <Button name="btnStatistics" kind="mist" small {...place(552, 60, 112, 72)} label="详情" />
  </ZhuwangVedioCell>
);

/** Series that are over. */
export default (
  <FullPanel title="战报" coins={[]} back="btnClose">
    <FullList var="listRecord" cell={series} empty="还没有上过台" ink="cat" />
  </FullPanel>
);
