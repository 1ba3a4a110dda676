import { vi } from 'vitest';
import { ChlgRwdPanel, RDBinder, SysRef } from '#game';
import { guildsOf } from '#sample';
import type { Role } from '#server/game/Role';
import { expect, join, test } from '#test';
import { ConvoyRoad } from './ConvoyRoad';
import { windowText } from './EscortBuffs';
import { EscortCell } from './EscortCell';
import { broughtOf, EscortOpt, minutesOf, TRIED } from './escortRules';

const DOT = 101_000;
const MINUTE = 60_000;

test('a convoy sets out, is hurried, and brings what robbers have left of it', (game) => {
  const road = game.open(SysRef.escort);
  expect([road.LabSurPlus.text, road.btnEscort.label]).toEqual(['3', '出发']);
  game.tap(road.btnLuck);
  game.confirm();
  expect([SysRef.escort.QualityIndex, road.btnRefresh.disabled]).toEqual([5, true]);
  game.tap(road.btnEscort);
  // At noon the road is open: what is shown before is what the convoy then carries.
  const promised = road.ListItem.array;
  game.tap(game.shown(SysRef.escortHelp).btnChoose);
  expect(SysRef.escortHelp.isOpen).toBe(false);
  expect([promised[0].dwCount, road.ListItem.array]).toEqual([2 * 28, promised]);
  expect([road.btnEscort.label, road.btnEscort.disabled, road.LabSurPlus.text]).toEqual(['运送中', true, '2']);
  const shown = road.boxJunxuTrack.children.flatMap(({ children }) => children);
  expect(shown.map((each) => each instanceof EscortCell && each.labPlayerName.text)).toEqual([
    expect.stringContaining(game.player.name),
  ]);

  const convoy = ConvoyRoad.of(game.player).find(game.player.id)!;
  Object.assign(convoy, { raids: [], robbed: 2, loss: -5000, multiple: 1 });
  const minutes = Math.ceil((convoy.ends - game.player.now) / 60);
  const jade = game.player.count(2);
  const seals = game.player.count(206087);
  game.tap(road.btnQuicken);
  game.confirm();
  expect(jade - game.player.count(2)).toBe(2 * minutes);
  game.wait(2000);
  expect([road.btnEscort.label, RDBinder.isOn(DOT)]).toEqual(['领取', true]);
  // It doesn't set out once more.
  expect(SysRef.escort.getEscoer(game.player.id)).toBeNull();
  SysRef.escort.ask(EscortOpt.EOT_SIMPLEINFOS);
  game.wait(100);
  expect(road.ListItem.array[0]).toMatchObject({ dwBaseId: 206087, dwCount: 28 - 5 });
  game.tap(road.btnEscort);
  expect(game.player.count(206087) - seals).toBe(28 - 5);
  expect([road.btnEscort.label, RDBinder.isOn(DOT)]).toEqual(['出发', false]);
});

test('the player lies in wait for others', (game) => {
  const road = game.open(SysRef.escort);
  game.tap(road.btnEscortMenu);
  const { listSupportMe } = game.shown(SysRef.escortMenu);
  expect(listSupportMe.array.length).toBeGreaterThan(5);
  const { playeronlyid, quality, robbedcount } = listSupportMe.array[0];
  const convoy = ConvoyRoad.of(game.player).find(playeronlyid)!;
  const [guard] = convoy.owner.fighters;
  Object.assign(convoy, { owner: { ...convoy.owner, power: 0, fighters: [{ ...guard, lev: 1 }] } });
  const { robberiesLeft } = SysRef.escort;
  game.tap(listSupportMe.getCell(0)!, 'btnChoose');
  const { btnCha } = game.shown(SysRef.escortDetai);
  // The client can't say that it has heard the answer, and hears it again.
  vi.spyOn(game.player, 'battle').mockImplementationOnce((terms) => {
    game.loseLine(false, 'up');
    return game.player.battle(terms);
  });
  game.tap(btnCha);
  expect([convoy.robbed - robbedcount, robberiesLeft - SysRef.escort.robberiesLeft]).toEqual([1, 1]);
  game.wait(4000);
  expect(robberiesLeft - SysRef.escort.robberiesLeft).toBe(1);
  SysRef.escortField.checkFinishChlg(true);
  game.wait(100);
  expect(SysRef.escort.tpl?.quality).toBe(quality);
  game.shown(ChlgRwdPanel.getMe());
  ChlgRwdPanel.getMe().closeMe();
  game.tap(game.shown(SysRef.escort).btnTween);
  game.wait(500);
  // Each convoy is tried once: the list says so, and so does its figure on the road, also for a page that knows nothing of it.
  SysRef.escort.escortSimple.clear();
  SysRef.escort.ask(EscortOpt.EOT_SIMPLEINFOS);
  game.wait(100);
  const met = SysRef.escort.getEscoer(playeronlyid)!;
  SysRef.escort.approach(met);
  expect([SysRef.escortMenu.canLoot(met), game.messages()]).toEqual([false, ['这支商队你已经拦过一次，换一支吧']]);
  game.tap(road.btnReport);
  expect(game.shown(SysRef.escortReport)._box.children.length).toBe(1);
});

test('whose convoy is held up hears of it, also after they were away, and of each robber once', (game) => {
  const rivals = [join(game, '夜行人'), join(game, '拦路人')];
  const [rival, other] = rivals;
  const { player } = game;
  const road = game.open(SysRef.escort);
  for (const each of [player, rival.player]) {
    const [goods] = each.table('mydb_yunbiao_tbl');
    const ends = each.now + 3600;
    ConvoyRoad.of(each).send({
      owner: each,
      goods,
      ends,
      robbed: 0,
      multiple: 1,
      loss: 0,
      robbers: new Set<string>(),
      raids: [],
    });
  }
  for (const { player: robber } of rivals) {
    vi.spyOn(robber, 'battle').mockImplementation((terms) => ({ ...player.battle(terms), win: true }));
    robber.teams[0].infos = player.teams[0].infos;
  }
  for (let i = 0; i < 2; i++) rival.ask('31.119', { opttype: EscortOpt.EOT_ROB, targetonlyid: player.id });
  expect(rival.heard('31.119').map(({ errcode }) => errcode)).toEqual([0, TRIED]);
  game.wait(100);
  expect([road.imgTipReport.visible, RDBinder.isOn(DOT)]).toEqual([true, true]);
  game.tap(road.btnTween);
  game.wait(500);
  game.tap(road.btnReport);
  expect([game.shown(SysRef.escortReport)._box.children.length, road.imgTipReport.visible]).toEqual([1, false]);
  // Others come while it is read.
  other.ask('31.119', { opttype: EscortOpt.EOT_ROB, targetonlyid: player.id });
  game.wait(200);
  expect([game.shown(SysRef.escortReport)._box.children.length, road.imgTipReport.visible]).toEqual([2, false]);
  rival.leave();
  SysRef.escort.ask(EscortOpt.EOT_ROB, { targetonlyid: rival.player.id });
  game.wait(100);
  rival.heard('31.125');
  rival.enter();
  expect(rival.heard('31.125')).toHaveLength(1);
});

test('convoys in the open list follow the new names of their owners', (game) => {
  const { player: mate } = join(game, '旧名商');
  const [goods] = mate.table('mydb_yunbiao_tbl');
  const convoy = {
    owner: mate,
    goods,
    ends: mate.now + 3600,
    robbed: 0,
    multiple: 1,
    loss: 0,
    robbers: new Set<string>(),
    raids: [],
  };
  ConvoyRoad.of(mate).send(convoy);
  game.tap(game.open(SysRef.escort).btnEscortMenu);
  const { listSupportMe } = game.shown(SysRef.escortMenu);
  const isListed = (name: string) => listSupportMe.array.some(({ playername }) => playername.endsWith(name));
  expect(isListed('旧名商')).toBe(true);
  mate.rename('新名商');
  game.wait(11_000);
  expect([isListed('旧名商'), isListed('新名商')]).toEqual([false, true]);
});

test('convoys set out every ten seconds, half a minute apart on each track, and none that is about to arrive', (game) => {
  game.open(SysRef.escort);
  const begins = new Map<string, { readonly track: number; readonly time: number; readonly left: number }>();
  for (let i = 0; i < 12; i++) {
    for (const { data, index: track } of SysRef.escort.tracks.slots)
      if (data)
        begins.set(`${track} ${data.addTime}`, {
          track,
          time: data.addTime,
          left: data.data.escortendtick - data.addTime,
        });
    game.wait(10_000);
  }
  const all = [...begins.values()].sort((a, b) => a.time - b.time);
  expect(all.length).toBeGreaterThan(6);
  expect(Math.min(...all.map(({ left }) => left))).toBeGreaterThan(60);
  const gaps = [0, 1, 2].flatMap((track) => {
    const times = all.filter((each) => each.track === track).map(({ time }) => time);
    return times.slice(1).map((time, i) => time - times[i]);
  });
  expect(Math.min(...gaps)).toBeGreaterThanOrEqual(30);
});

test('a guild mate helps one convoy at a time, and none of the own guild is robbed', (game) => {
  const guilds = guildsOf(game.player);
  const guild = guilds.found(game.player, '灯下客', '');
  const mates = game.player.robots.filter((robot) => robot.level >= 33 && !guilds.of(robot)).slice(0, 2);
  for (const mate of mates) guilds.admit(guild, mate);
  game.wait(100);
  const road = game.open(SysRef.escort);
  game.tap(road.btnEscort);
  const { listSupportMe } = game.shown(SysRef.escortHelp);
  const powers = listSupportMe.array.map(({ fightscore }) => Number(fightscore));
  expect(powers).toEqual(powers.toSorted((a, b) => a - b));
  const [helper] = listSupportMe.array;
  game.tap(listSupportMe.getCell(0)!, 'btnChoose');
  expect(SysRef.escort.getEscoer(game.player.id)?.assistname).toBe(helper.cretName);
  SysRef.escortHelp.openMe();
  game.wait(100);
  expect(listSupportMe.array.at(-1)).toMatchObject({ onlyId: helper.onlyId, inescortassit: true });
  game.wait(60 * MINUTE);
  expect(guilds.helping.get(`${helper.onlyId}`)).toBeLessThan(game.player.now);
});

test('nobody hears that no mate can come before the guild has answered', (game) => {
  const answer = vi.spyOn(game.player as Role, 'answer').mockReturnValue(true);
  const { listSupportMe } = game.open(SysRef.escortHelp);
  const { _target: words } = listSupportMe;
  expect(words?.visible).toBe(false);
  answer.mockRestore();
  // It asks again by itself.
  game.wait(11_000);
  expect(words?.visible).toBe(true);
});

test('mates who avoid each other have no time for each other’s convoys', (game) => {
  const mate = join(game, '夜行人');
  const guilds = guildsOf(game.player);
  guilds.admit(guilds.found(game.player, '灯下客', ''), mate.player);
  mate.ask('10.3', { btType: 1, dwOnlyId: game.player.id });
  game.wait(100);
  const { listSupportMe } = game.open(SysRef.escortHelp);
  expect(listSupportMe.array).toMatchObject([{ cretName: '夜行人', inescortassit: true }]);
  SysRef.escort.ask(EscortOpt.EOT_ESCORT, { targetonlyid: mate.player.id });
  game.wait(100);
  expect(SysRef.escort.getEscoer(game.player.id)).toBeFalsy();
});

test('rewards, minutes and windows are counted as the screen tells them', () => {
  const item = (dwCount: number) => [{ dwBaseId: 1, dwCount }];
  expect(broughtOf(item(50), item(10), 2, 2)).toEqual(item(80));
  expect(broughtOf(item(50), item(40), 0, 2)).toEqual(item(0));
  expect(broughtOf(item(50), item(5), 1, 1, -5000)).toEqual(item(48));
  expect([minutesOf(61_000), minutesOf(60_000)]).toEqual([2, 1]);
  const window = (hour: string, hours: number): string => windowText([hour, '0', '0'], hours * 3600);
  expect([window('22', 4), window('22', 2), window('6', 2)]).toEqual(['22:00 - 02:00', '22:00 - 24:00', '6:00 - 8:00']);
});

test('a tap on a grade shows what it would bring, one elsewhere closes that', (game) => {
  const view = game.open(SysRef.escort);
  const grade = (i: number) => view.ListQuality.getCell(i)!;
  game.tap(grade(4), 'btnQuality');
  expect([view.imgPreview.visible, view.listShowItem.array.length > 0]).toEqual([true, true]);
  game.tap(grade(0), 'btnQuality');
  // The same as below, also at noon.
  expect([view.imgPreview.visible, view.listShowItem.array]).toEqual([true, view.ListItem.array]);
  game.tap(view.btnTween);
  expect(view.imgPreview.visible).toBe(false);
});

test('a tap on the hours of the open road tells what they bring', (game) => {
  game.tap(game.open(SysRef.escort).boxLimit);
  expect(game.shown(SysRef.escortBuff).listBuffs.array[0].tpl.buffName).toBe('官道大开');
});
