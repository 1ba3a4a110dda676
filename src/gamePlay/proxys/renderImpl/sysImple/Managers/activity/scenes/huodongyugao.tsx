/*
 * Lays out a panel of activities that are about to start or running: two tabs above one list.
 */
import { ActivityNoticeCell } from '#classes';
import { FullList, FullPanel, SubTabs, whole } from '#kit';
import itemCell from '#scenes/itemCell';

/**
 * The picture imgAD covers the whole cell, so it has to come before the labels and the gifts,
 * which are drawn over it.
 */
const notice = (
  <ActivityNoticeCell width={678} height={208} ground="ink" mouseEnabled>
    <picture skin="card-dark" {...whole} />
    <picture name="imgAD" width={678} height={208} />
    <label name="labName" x={26} y={16} width={360} height={56} size="title" brush tone="title" />
    <label name="labTime" x={28} y={70} width={300} height={30} bold tone="notice" />
    <list name="listItem" x={24} y={104} width={330} height={92} scroll="horizontal" gapX={8} cell={itemCell} />
  </ActivityNoticeCell>
);

export default (
  <FullPanel title="活动预告" coins={[]}>
    <SubTabs var="tabType" items={['即将开始', '进行中']} />
    <FullList var="listAct" cell={notice} gapY={12} empty="这几日清静，听听钟声" ink="tea" />
  </FullPanel>
);
