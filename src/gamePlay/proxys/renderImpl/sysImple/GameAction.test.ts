/*
 * Checks the numbered ways of `GameAction` against the game's own tables. Two tests gather action
 * ids from table columns and ask `canDo` about them, which opens nothing; the third goes through
 * `doAction`, then taps, closes and opens real windows.
 */
import { GameAction, SysRef } from '#game';
import { expect, test } from '#test';

test('whatever goals and items lead to is there', (game) => {
  const { player } = game;
  const goals = player.table('mydb_chengjiu_tbl').map((row) => row['面板行为|d']);
  // One field may hold several ids joined by '_': '1045_1026' becomes 1045 and 1026.
  const items = player.table('mydb_item_base_tbl_utf8').flatMap((row) => row['getWay|s'].split('_').map(Number));
  const canLead = (id: number): boolean => player.row('mydb_huoqutujing_tbl', id)?.['是否可跳转|d'] === 1;
  // Goals are taken as they are, while the ways of items count only if their row allows a jump.
  // Ids up to 1000 are left out here.
  const actions = [...new Set([...goals, ...items.filter(canLead)])].filter((id) => id > 1000);
  expect(actions.filter((id) => !GameAction.canDo(id))).toEqual([]);
  // `canDo` only finds a target, so one way is really taken: 1045 stands for function 45, which
  // the turntable's panel belongs to.
  GameAction.doAction(1045);
  expect(game.shown(SysRef.turnTableManager).visible).toBe(true);
});

/** What asks players to do something, and the column that says where. */
const ways = [
  ['mydb_meirimubiao_tbl', '面板行为|d'],
  ['mydb_zhuxianrenwu_tbl', '行为|d'],
  ['mydb_guildtask_tbl', '面板行为|d'],
  ['mydb_xianshizhanlingrenwu_tbl', '跳转行为|d'],
  ['mydb_yxzl_tbl', '跳转行为|d'],
  ['mydb_xunxianzhilu_tbl', '跳转行为|d'],
  ['mydb_nianshourenwu_tbl', '跳转id|d'],
  ['mydb_zhanlingrenwu_tbl', '跳转id|d'],
  ['mydb_fuchenrenwu_tbl', '跳转id|d'],
  ['mydb_zhanxingrenwu_tbl', '跳转id|d'],
  ['mydb_jieqingtuofu_tbl', '跳转id|d'],
  ['mydb_xunzetongle_tbl', '跳转id|d'],
  ['mydb_title_tbl', 'gameActionID|d'],
  ['mydb_touxiangkuang_tbl', '跳转面板|d'],
  ['mydb_qipaokuang_tbl', '跳转面板|d'],
] as const;

test('whatever tasks and looks ask for has a way that leads there', (game) => {
  const lost = ways.flatMap(([table, column]) => {
    const rows = game.player.table(table) as readonly Readonly<Record<string, string | number>>[];
    // Cells may be text or numbers. 0 means no way and is dropped, as is whatever isn't a number;
    // unlike above, ids below 1000 are checked too.
    const actions = new Set(rows.map((row) => Number(row[column])).filter(Boolean));
    return [...actions].filter((id) => !GameAction.canDo(id)).map((id) => `${table}: ${id}`);
  });
  expect(lost).toEqual([]);
});

test('a way leads to the first page of a window, whatever was looked at last', (game) => {
  const { combineManager, friendManager, jewCombMan, jijinzhuManager, levelShareMaster, turnTableManager } = SysRef;
  // The tab bar is fetched by a function because the view is there only once the window has
  // opened, and may be a new one later.
  const windows = [
    [1047, levelShareMaster, () => levelShareMaster.ui.tabLevCrystalSys],
    [1024, jijinzhuManager, () => jijinzhuManager.view.tabWelfareJiJin],
    [1005, friendManager, () => friendManager.uiLoader!.view!.tabFriendFunc],
    [1045, turnTableManager, () => turnTableManager.uiLoader!.view!.tabTable],
    [104, combineManager, () => jewCombMan.uiLoader!.view!.tabCamp],
  ] as const;
  for (const [way, window, bar] of windows) {
    GameAction.doAction(way);
    game.wait(100);
    // Read from the window instead of taken as 0, since the first tab may be hidden.
    const first = bar().selectedIndex;
    game.tap(bar().items.findLast(({ visible }) => visible)!);
    // Whoever comes back after hours finds another view.
    for (const letsGo of [false, true]) {
      window.closeMe();
      if (letsGo) window.letGo();
      GameAction.doAction(way);
      game.wait(100);
      // `bar()` is asked again, as after `letGo` the old bar may belong to a view that is gone.
      expect(bar().selectedIndex).toBe(first);
    }
    window.closeMe();
  }
});
