/*
 * Lays out the red packet's log: withdrawals on the first tab, tasks on the second, with a line of
 * text for when there are none.
 */
import { QQHBLogCell } from '#classes';
import { PlacedDialog, SubTabs, whole } from '#kit';

/**
 * One row serves both tabs; title, time and sum are found by `name`, since the list repeats them.
 */
const entry = (
  <QQHBLogCell width={560} height={72}>
    <picture skin="row" {...whole} />
    <label name="labTitle" x={22} y={8} width={300} height={32} bold />
    <label name="labTime" x={22} y={40} width={300} height={24} size="note" tone="soft" />
    <label
      name="labNum"
      right={22}
      centerY={0}
      width={200}
      height={34}
      size="name"
      bold
      tone="notice"
      textAlign="right"
    />
  </QQHBLogCell>
);

/** What went into the red packet, and out of it. */
export default (
  <PlacedDialog width={680} height={600} title="红包记录">
    <SubTabs var="tabType" x={60} y={92} width={560} items={['提现', '任务']} />
    <list var="listLog" x={60} top={176} bottom={80} width={560} scroll="vertical" gapY={10} cell={entry} />
    <label var="imgNoLogTip" x={60} y={310} width={560} height={36} tone="off" textAlign="center" text="还没有记录" />
  </PlacedDialog>
);
