/*
 * Plays the nests through the client's screens: the tests tap buttons, let time pass and compare
 * what the nodes show with what the server side holds. Where a test has to steer a beast, it
 * reaches into the shared 'nests' state that NestGround works on and changes life or endtime
 * there. The client learns of such a change only from a later "32.33" answer, so a wait or a new
 * request comes before the check. Waits are in milliseconds, endtime is in seconds.
 */
import { ChlgFailPanel, ChlgRwdPanel, GameAction, RDBinder, RDType, readLink, SysRef } from '#game';
import { postOf } from '#sample';
import { PfApi } from '#src/pf/PfApi';
import type { Game } from '#test';
import { expect, join, test } from '#test';
import { lineUp, strongest } from '#test/lineUp';
import { BossCaveAssist } from './BossCaveAssist';
import { BossCaveShare } from './BossCaveShare';
import { eOperate, nestKey } from './nestRules';

const TEAM = 32;
const nests = () => SysRef.bossCaveManager;

/**
 * Takes a battle from the open nest screen to its end. The line-up has to be saved before anything
 * is fought, and the blow counts only once the playback is over, hence the wait and
 * checkFinishChlg. Both result panels are closed, so the helper works for a win and for a loss.
 */
const fight = (game: Game): void => {
  game.tap(game.shown(nests()).btnChlg);
  game.tap(game.shown(SysRef.cardFormatManager).btnSave);
  game.wait(3000);
  SysRef.combatChlgManager.checkFinishChlg();
  game.wait(100);
  ChlgRwdPanel.getMe().closeMe();
  ChlgFailPanel.getMe().closeMe();
};

test('a beast is found, fought, and shared with the world', (game) => {
  // With no heroes in this team or the first one the server refuses the fight with ERR_Formation.
  lineUp(game.player, strongest(game.player), TEAM);
  const screen = game.open(nests());
  game.tap(screen.btnZhan);
  expect([screen.boxBattle.visible, screen.btnChlg.visible, screen.labHP.text !== '']).toEqual([true, true, true]);
  const life = Number(nests().showboss!.boss!.nowhp);
  fight(game);
  expect(Number(nests().showboss!.boss!.nowhp)).toBeLessThan(life);
  // Each fighter rests between two fights.
  expect(game.shown(nests()).btnChlg.disabled).toBe(true);
  game.tap(screen.btn_share);
  game.tap(game.shown(BossCaveShare.getMe()).btn_shareWorld);
  game.wait(100);
  expect(BossCaveShare.getMe().isOpen).toBe(false);
  // What the chat shows can be tapped by whoever comes to help.
  const { onlyid } = nests().showboss!.boss!;
  // The number of the beast follows the question mark and comes back as text.
  expect(readLink(`${GameAction.eActionID.yaoshouShare}?${onlyid}`)).toEqual({ action: 149, value: `${onlyid}` });
});

test('the open list of beasts that others have found follows them', (game) => {
  game.tap(game.open(nests()).btn_assist);
  const { listBlocked } = game.shown(BossCaveAssist.getMe());
  const { all } = game.player.everywhere.shared<{ all: { key: number; life: number }[] }>('nests', () => ({ all: [] }));
  const known = listBlocked.array.length;
  // A robot's beast, found at login, serves as the model. The copy needs a key of its own, here
  // (99 * 8192 + 1) * 256 + 1 = 207618305, because beasts are told apart by it.
  all.push({ ...all[0], key: nestKey(99, 1, 1) });
  // Nothing is tapped, so the open list has to ask again by itself. Meanwhile goOn puts a filtered
  // array in place of this one, but the nests in it are the same objects, so a change made through
  // the old array still counts.
  game.wait(11_000);
  expect(listBlocked.array.length).toBe(known + 1);
  // One that was killed can still be looked at, but needs no help.
  all.at(-1)!.life = 0;
  game.wait(11_000);
  expect(listBlocked.array.length).toBe(known);
});

test('others are helped with their beast, which falls once', (game) => {
  lineUp(game.player, strongest(game.player), TEAM);
  const screen = game.open(nests());
  game.tap(screen.btn_assist);
  // The first entry is a beast that somebody else found, so the screen must offer help and not the
  // player's own fight.
  game.tap(game.shown(BossCaveAssist.getMe()).listBlocked.getCell(0)!, 'btn_fight');
  game.wait(600);
  expect([screen.boxBattle.visible, screen.btn_assistFight.visible, screen.btnChlg.visible]).toEqual([
    true,
    true,
    false,
  ]);
  game.tap(screen.btn_assistFight);
  game.tap(game.shown(SysRef.cardFormatManager).btnSave);
  // Somebody else kills it while the battle is played: then it has paid already.
  const { all } = game.player.everywhere.shared<{ all: { life: number; isShared: boolean }[] }>('nests', () => ({
    all: [],
  }));
  // The battle was reckoned when the line-up was saved, but its blow lands only after playback. By
  // then life is 0, so hurt returns early, _fall isn't reached and no letter is sent.
  for (const nest of all) nest.life = 0;
  game.wait(3000);
  SysRef.combatChlgManager.checkFinishChlg();
  game.wait(100);
  const prizes = postOf(game.player)
    .of(game.player)
    .filter(({ title }) => title.endsWith('已击败'));
  expect([Number(nests().showboss!.boss!.nowhp), prizes]).toEqual([0, []]);
});

test('an invitation that a friend has copied leads to their beast', (game) => {
  const friend = join(game, '渡口阿苇');
  // A player's beast isn't shared at first, so only its number can lead anybody else there.
  friend.ask('32.33', { operate: eOperate.FindBoss, bossid: 1, realm: 1 });
  const [{ showboss }] = friend.heard('32.33').filter((body) => body.showboss);
  SysRef.bossCaveBP.showPanel();
  const { btn_sure, inputName } = game.shown(SysRef.bossCaveBP);
  // The whole message is pasted, and the panel has to pick the number out of it.
  inputName.text = `【妖兽巢】快来助我一臂之力。妖兽巢编号${showboss!.boss!.onlyid}`;
  game.tap(btn_sure);
  game.wait(600);
  const { btn_assistFight, labName } = game.shown(nests());
  expect([btn_assistFight.visible, labName.text]).toEqual([true, '负山老龟']);
});

test('free explorations come first; then each costs incense', (game) => {
  const screen = game.open(nests());
  // Two searches are free in a day, and these two kinds use them up.
  for (const kind of [0, 1]) {
    screen.listBoss.selectedIndex = kind;
    game.tap(screen.btnZhan);
    game.tap(screen.btnBack);
  }
  screen.listBoss.selectedIndex = 2;
  expect([screen.lbl_free.visible, screen.btnZhan.disabled]).toEqual([false, true]);
  // Exactly one piece, so a count of 0 afterwards shows that the search was paid for.
  game.player.gain('652620_1');
  game.wait(100);
  game.tap(screen.btnZhan);
  expect(game.player.count(652620)).toBe(0);
});

test('a beast that has left is no longer waited for', (game) => {
  const screen = game.open(nests());
  const search = screen.btnZhan.label;
  game.tap(screen.btnZhan);
  game.tap(screen.btnBack);
  expect([screen.btnZhan.label === search, nests().fightboss.length > 0]).toEqual([false, true]);
  // Eight hours are longer than the beast stays.
  game.wait(8 * 3_600_000);
  expect(screen.btnZhan.label).toBe(search);
});

test('a link to a beast is followed once, not after each lost connection', (game) => {
  Object.assign(PfApi.getMe(), { _query: { cavesOnlyid: '9' } });
  const looks = () => {
    // The first "2.47" uses the link up; a second one must not ask for the beast again.
    game.receive('2.47');
    game.wait(100);
    return game.sent('32.33').filter(({ operate }) => operate === eOperate.SeeBoss).length;
  };
  expect([looks(), looks()]).toEqual([1, 0]);
});

test('a link that the player taps while the game runs leads to its beast', (game) => {
  // The start is over before the link turns up, so it has to be noticed while the game runs.
  game.wait(3000);
  Object.assign(PfApi.getMe(), { _query: { cavesOnlyid: '9' } });
  game.wait(10_000);
  expect(game.sent('32.33').filter(({ operate }) => operate === eOperate.SeeBoss)).toHaveLength(1);
});

test('no dot leads to a beast that has fallen', (game) => {
  game.tap(game.open(nests()).btnZhan);
  const isLit = () => RDBinder.isOn(RDType.BossCaves_fight);
  expect(isLit()).toBe(true);
  const { all } = game.player.everywhere.shared<{ all: { life: number }[] }>('nests', () => ({ all: [] }));
  for (const nest of all) nest.life = 0;
  // The fallen beast still comes with the answer, since visible() goes by endtime and not by life.
  // The dot has to heed that nowhp is 0.
  nests().sendMsg(eOperate.MainUI);
  game.wait(100);
  expect(isLit()).toBe(false);
});

test('the search has a dot only while it is free, whatever waits elsewhere', (game) => {
  const screen = game.open(nests());
  const isLit = () => screen.imgExploreTip.visible;
  expect(isLit()).toBe(true);
  game.tap(screen.btnZhan);
  game.tap(screen.btnBack);
  // This second kind takes the last free search.
  screen.listBoss.selectedIndex = 1;
  game.tap(screen.btnZhan);
  game.tap(screen.btnBack);
  // That beast can be fought; another search costs incense.
  expect([isLit(), screen.lbl_free.visible]).toEqual([true, false]);
  screen.listBoss.selectedIndex = 2;
  expect([isLit(), screen.btnZhan.disabled]).toEqual([false, true]);
});

test('the time that a fallen beast stays runs on while it is looked at', (game) => {
  const screen = game.open(nests());
  game.tap(screen.btnZhan);
  const { all } = game.player.everywhere.shared<{ all: { life: number; endtime: number }[] }>('nests', () => ({
    all: [],
  }));
  // 100 seconds less the 35 that pass leave 65, shown as 00:01:05; the pattern leaves room for a
  // few seconds more or less.
  for (const nest of all) Object.assign(nest, { life: 0, endtime: game.player.now + 100 });
  game.wait(35_000);
  expect(screen.lbl_insTime.text).toMatch(/^00:01:0/);
});
