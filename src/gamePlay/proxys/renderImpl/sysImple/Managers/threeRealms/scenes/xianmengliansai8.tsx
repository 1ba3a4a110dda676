/*
 * Lays out a ranking dialog: two tabs over one list, with the player's own row fixed below it. The
 * list's cells and the own row come from the same helper, so they have the same nodes and can be
 * filled in the same way.
 */
import { ThreeRealmsRankCell, ViewSwitcher } from '#classes';
import { FullList, PlacedDialog, place, SubTabs, whole } from '#kit';
import { optionIcons } from './_options';

/**
 * The extra props are spread before the size, so a caller can add a var and a place but can't
 * change the width or height. Called without any, it makes the plain cell of the list.
 */
const ranked = (at: object = {}) => (
  <ThreeRealmsRankCell {...at} width={580} height={112}>
    <picture skin="row" {...whole} />
    <picture name="own" skin="row-selected" {...whole} visible={false} />
    <picture name="imgRank" {...place(18, 28, 56, 56)} />
    <label name="labRank" {...place(14, 34, 64, 44)} size="head" bold textAlign="center" />
    <label name="name" {...place(92, 12, 300, 34)} bold />
    <label name="judian" {...place(92, 50, 380, 52)} size="note" tone="soft" wrap />
    <box name="nameIcon" {...place(420, 36, 40, 40)}>
      <ViewSwitcher />
      {optionIcons}
    </box>
    <label name="power" {...place(470, 38, 92, 36)} size="name" bold tone="notice" textAlign="right" />
  </ThreeRealmsRankCell>
);

/** How guilds and players stand in the race. */
export default (
  <PlacedDialog width={700} height={960} title="战场排行">
    <SubTabs var="tabRank" x={60} y={96} width={580} items={['宗门势力', '个人积分']} />
    <box flow="column" {...place(60, 172, 580, 600)} mouseThrough>
      <FullList var="list" cell={ranked()} gapY={8} empty="还没有人出战" ink="cat" />
    </box>
    {ranked({ var: 'own', x: 60, y: 784 })}
  </PlacedDialog>
);
