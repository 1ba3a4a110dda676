/*
 * Lays out the battle reports: two tabs over one list, whose rows show attacker, result and
 * target.
 */
import { CBRecordCell } from '#classes';
import { FullList, FullPanel, SubTabs } from '#kit';

/**
 * The frame is 78 wide around a portrait of 64, so it starts 7 further out on both axes.
 */
const side = (who: 'Attacker' | 'Target', x: number) => [
  <picture name={`img${who}`} x={x} y={12} width={64} height={64} />,
  <picture skin="avatar-frame" x={x - 7} y={5} width={78} height={78} />,
];

/**
 * Portraits at 24 and 590 leave the same margin in a row of 678. The stars stand under the
 * attacker's name.
 */
const record = (
  <CBRecordCell width={678} height={110}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    {side('Attacker', 24)}
    {side('Target', 590)}
    <label name="labAttacker" x={102} y={14} width={170} height={32} bold />
    <label name="labTarget" x={406} y={14} width={170} height={32} bold textAlign="right" />
    <picture name="imgResult" centerX={0} y={10} width={52} height={52} />
    {[0, 1, 2].map((i) => (
      <picture name={`star${i}`} skin="star" x={102 + 30 * i} y={50} width={28} height={28} />
    ))}
    <label name="labTime" centerX={0} y={70} width={200} height={26} size="note" tone="soft" textAlign="center" />
  </CBRecordCell>
);

/**
 * The arrow is free of the panel's flow and starts hidden.
 */
export default (
  <FullPanel title="战报" coins={[]}>
    <SubTabs var="tabType" items={['我的', '全宗']} />
    <FullList var="listRcd" cell={record} gapY={10} empty="还没有人交手" ink="cat" />
    <picture var="imgTipMore" free skin="arrow-down" centerX={0} bottom={0} width={40} height={30} visible={false} />
  </FullPanel>
);
