import { MyLogicData, SysRef } from '#game';
import { expect, test } from '#test';
import { Client } from '#test/Client';
import { isAhead, isOn, spanOf } from './announced';

const DAY = 86_400_000;

test('an activity is announced days before its start, and runs for its days', () => {
  const age = { day: 3, opened: 0 };
  const row = (openDay: number, startTime = '') => ({ openDay, startTime, stayTime: 2 });
  const read = (text: string) => Number(text) * DAY;
  const ahead = (openDay: number, days: number) => isAhead(spanOf(row(openDay), age, read)!, days, 2.5 * DAY);
  expect([ahead(5, 3), ahead(5, 2), ahead(2, 9)]).toEqual([true, false, false]);
  const span = spanOf(row(5), age, read)!;
  expect([4.9, 5, 6.9, 7].map((day) => isOn(span, day * DAY))).toEqual([false, true, true, false]);
  expect([spanOf(row(3, '9'), age, read), spanOf(row(2, '9'), age, read)]).toEqual([
    null,
    { start: 9 * DAY, end: 11 * DAY },
  ]);
});

test('nobody is promised what an activity does not give', ({ player }) => {
  const goals = player.table('mydb_dabiaojiangli_tbl');
  const packs = player.table('mydb_rmblibao_tbl');
  const givenBy = (event: number): string =>
    [
      ...player.table('mydb_huodongzi_tbl').map((row) => row['主条目|d'] === event && row['奖励物品（战）|s']),
      ...goals.map((row) => row['主条目id|d'] === event && row['奖励|s']),
      ...packs.map((row) => row['活动主id|s'].split('|').includes(`${event}`) && row['奖励道具|s']),
    ].join('|');
  const empty = player.table('mydb_huodongyugao_tbl').filter((row) => {
    const given = givenBy(row['活动主条目|d']);
    return !row['核心奖励展示|s'].split('|').every((item) => given.includes(item.split('_')[0]));
  });
  expect(empty.map((row) => `${row['活动主条目|d']}: ${row['核心奖励展示|s']}`)).toEqual([]);
});

test('an event that is said to last some days more does, from the first day of a server on', async () => {
  const client = await Client.start({ allEvents: false, opensToday: true, start: { level: 60 } });
  const wrong: string[] = [];
  let seen = 0;
  for (let day = 1; day < 21; day++) {
    const { srvSysMS: now } = MyLogicData.data;
    const told = SysRef.activityNotice.getCurrActList().filter(({ end }) => end > now);
    seen += told.length;
    client.wait(DAY);
    for (const { end, mainTpl } of told)
      if (SysRef.bottomViewManager.activities.isRunning(mainTpl) !== end - now > DAY)
        wrong.push(`${mainTpl.name} on day ${day}`);
  }
  expect([wrong, seen > 0]).toEqual([[], true]);
});

test('what is announced begins, and a tap opens it', (game) => {
  const { activityNotice, loopRace } = SysRef;
  const names = () => game.shown(activityNotice).listAct.array.map(({ mainTpl }) => mainTpl.name);
  game.open(activityNotice);
  expect(names()).toEqual(['云翳要来', '飞升再途', '切磋七日']);
  game.wait(5 * DAY);
  const { listAct, tabType } = game.open(activityNotice);
  game.tap(tabType.items[1]);
  expect(names()).toContain('切磋七日');
  listAct.scrollTo(names().indexOf('切磋七日'));
  game.wait(50);
  game.tap(listAct.getCell(names().indexOf('切磋七日'))!);
  game.shown(loopRace);
  // It comes again, and nobody knows for how long before it is opened.
  game.wait(30 * DAY);
  expect(game.open(activityNotice).tabType.visible).toBe(false);
  expect(names()).toContain('切磋七日');
});

test('later rounds of events are announced, too', async () => {
  const client = await Client.start({ allEvents: false, opensToday: true, start: { level: 60 } });
  client.wait(40 * DAY);
  const announced: number[] = [];
  for (let day = 0; day < 8; day++) {
    const { srvSysMS: now } = MyLogicData.data;
    const ahead = SysRef.activityNotice.getShowList();
    announced.push(ahead.length);
    client.wait(DAY);
    for (const { mainTpl, start } of ahead)
      expect([mainTpl.name, SysRef.bottomViewManager.activities.isRunning(mainTpl)]).toEqual([
        mainTpl.name,
        start <= now + DAY,
      ]);
  }
  expect(announced.filter(Boolean).length).toBeGreaterThan(announced.length / 2);
});
