import { GameAction, SysRef } from '#game';
import { expect, test } from '#test';

test('whatever goals and items lead to is there', (game) => {
  const { player } = game;
  const goals = player.table('mydb_chengjiu_tbl').map((row) => row['面板行为|d']);
  const items = player.table('mydb_item_base_tbl_utf8').flatMap((row) => row['getWay|s'].split('_').map(Number));
  const canLead = (id: number): boolean => player.row('mydb_huoqutujing_tbl', id)?.['是否可跳转|d'] === 1;
  const actions = [...new Set([...goals, ...items.filter(canLead)])].filter((id) => id > 1000);
  expect(actions.filter((id) => !GameAction.canDo(id))).toEqual([]);
  GameAction.doAction(1045);
  expect(game.shown(SysRef.turnTableManager).visible).toBe(true);
});
