import { ActivityMainTpl, ActivitySubTpl, CoinTpl, RmbTpl, SysRef, TplTable } from '#game';

const has = (list: string, item: number): boolean =>
  list.split('|').some((entry) => Number.parseInt(entry, 10) === item);

/** An event that runs, and where players gain an item, buy it or pay with it; null when there is none. */
export function eventWith(item: number): ActivityMainTpl | null {
  const { bottomViewManager } = SysRef;
  const coin = CoinTpl.queryByItem(item)?.id;
  const entries = [
    ...TplTable.getTbl(ActivitySubTpl)
      .getFlattenList()
      .filter(
        ({ needItems, param3, param4Desc, rwd0 }) =>
          has(rwd0, item) || has(needItems, item) || (!!coin && !param4Desc && param3 === coin),
      )
      .map(({ mainID }) => mainID),
    ...TplTable.getTbl(RmbTpl)
      .getFlattenList()
      .filter(({ rwd }) => rwd.some(({ dwBaseId }) => dwBaseId === item))
      .flatMap(({ mainIDs }) => mainIDs.split('|').map(Number)),
  ];
  const running = entries.flatMap((id) => ActivityMainTpl.queryByID(id) ?? []);
  return (
    running.find(
      (row) =>
        bottomViewManager.activities.isRunning(row) && bottomViewManager.showActivityViewByMainID(row.mainID, false),
    ) ?? null
  );
}
