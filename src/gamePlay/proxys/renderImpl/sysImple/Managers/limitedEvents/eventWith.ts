import { ActivityMainTpl, ActivitySubTpl, CoinTpl, RmbTpl, SysRef, TplTable } from '#game';

const has = (list: string, item: number): boolean =>
  list.split('|').some((entry) => Number.parseInt(entry, 10) === item);

/** A shelf may have no tab of its own: that of its event leads there. */
const tabsOf = (ids: readonly number[]): ActivityMainTpl[] =>
  ids.flatMap((id) => ActivityMainTpl.queryByID(id) ?? []).map((row) => ActivityMainTpl.queryByID(row.hook) ?? row);

const isOpen = (row: ActivityMainTpl): boolean =>
  SysRef.bottomViewManager.activities.isRunning(row) &&
  SysRef.bottomViewManager.showActivityViewByMainID(row.mainID, false);

/** The pages of an event's window: what its shelf takes is earned on the first. */
const pagesBeside = ({ type }: ActivityMainTpl): ActivityMainTpl[] =>
  TplTable.getTbl(ActivityMainTpl)
    .getFlattenList()
    .filter((page) => page.type === type)
    .toSorted((a, b) => a.rankID - b.rankID);

/** An event that runs, and where players gain an item or buy it; null when there is none. */
export function eventWith(item: number): ActivityMainTpl | null {
  const coin = CoinTpl.queryByItem(item)?.id;
  const rows = TplTable.getTbl(ActivitySubTpl).getFlattenList();
  const giving = rows.filter(({ rwd0 }) => has(rwd0, item));
  const taking = rows.filter(
    ({ needItems, param3, param4Desc }) => has(needItems, item) || (!!coin && !param4Desc && param3 === coin),
  );
  const packs = TplTable.getTbl(RmbTpl)
    .getFlattenList()
    .filter(({ rwd }) => rwd.some(({ dwBaseId }) => dwBaseId === item));
  const places = [
    ...tabsOf(giving.map(({ mainID }) => mainID)),
    ...tabsOf(taking.map(({ mainID }) => mainID))
      .filter(isOpen)
      .flatMap(pagesBeside),
    ...tabsOf(packs.flatMap(({ mainIDs }) => mainIDs.split('|').map(Number))),
  ];
  return places.find(isOpen) ?? null;
}
