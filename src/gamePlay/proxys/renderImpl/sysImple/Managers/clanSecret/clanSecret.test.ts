/*
 * Plays hunts through the sample server and the page managers, and checks them by labels,
 * messages, letters and the guild's own state. Time moves only when a test lets it, in
 * milliseconds, so a day is 86_400_000. Activity has to be added before a boss is woken, as a
 * waking costs 550 of it. Some tests reach into the 'woods' state that GuildWoods keeps for a
 * guild, to weaken a boss or to count who has hurt it.
 */
import { vi } from 'vitest';
import { ChlgRwdPanel, MessageBox, NyCSBossBuyTip, SysRef } from '#game';
import { guildsOf, postOf } from '#sample';
import { expect, join, test } from '#test';
import { nextLevel } from './secretRules';

test('officers wake a boss with what the guild has done, and all hunt it for a day', (game) => {
  const { player } = game;
  const guilds = guildsOf(player);
  const guild = guilds.found(player, '灯下客', '');
  game.wait(1100);
  const realm = game.open(SysRef.clanSecret);
  game.tap(realm.btnChlg);
  expect(game.messages().at(-1)).toBe('宗门活跃不足，需要550点');
  // Members do their tasks while nobody looks.
  guilds.addActivity(guild, 600);
  SysRef.clanSecret.closeMe();
  game.open(SysRef.clanSecret);
  game.wait(100);
  game.tap(realm.btnChlg);
  game.confirm();
  game.wait(100);
  // The waking took 550 of the 600 points, which leaves 50, and the button has changed from waking
  // to fighting.
  expect([realm.btnChlg.label, realm.labHP.text, guild.activity, realm.labChlgTime.text]).toEqual([
    ...['挑战', '100%', 50, '还可挑战3次'],
  ]);
  game.tap(realm.btnChlg);
  game.wait(3000);
  SysRef.combatChlgManager.checkFinishChlg();
  game.wait(100);
  expect(SysRef.clanSecret.getDmg()).toBeGreaterThan(0);
  ChlgRwdPanel.getMe().closeMe();
  expect(game.shown(SysRef.clanSecret).labChlgTime.text).toBe('还可挑战2次');
  // The hunt is over after a day, and another one can begin a day later.
  expect(player.done('guildSecret')).toBe(1);
  game.wait(86_400_000);
  // Nobody can hunt on the day after: the guild's task for it counts as done.
  expect([realm.btnChlg.disabled, player.done('guildSecret')]).toEqual([true, 2]);
  // Both waits together make 172,900 seconds since the first of them, just past the two days for
  // which a guild rests after a waking.
  game.wait(86_500_000);
  game.wait(2000);
  expect([realm.btnChlg.disabled, realm.btnChlg.label]).toEqual([false, '开启']);
});

test('a fallen boss can be challenged until the day ends, and pays once then', (game) => {
  const { player } = game;
  const guilds = guildsOf(player);
  const guild = guilds.found(player, '灯下客', '');
  guilds.addActivity(guild, 5000);
  guilds.refresh(guild);
  game.wait(1100);
  const realm = game.open(SysRef.clanSecret);
  game.tap(realm.btnChlg);
  game.confirm();
  game.wait(100);
  // The state must exist by now, because the boss has been woken. A missing one would be created
  // by this function, so it throws to make the test fail instead.
  const woods = guild.state<{ realms: Map<number, { life: number; level: number }> }>('woods', () => {
    throw new Error('no woods');
  });
  const boss = woods.realms.get(1)!;
  // With one point left the first of the three fights brings life to 0, where strike() holds it.
  // The other two meet a boss that has fallen already and still use up their tries.
  boss.life = 1;
  const fight = () => {
    game.endBattle();
    game.shown(SysRef.clanSecret);
  };
  for (let i = 0; i < 3; i++) {
    game.tap(realm.btnChlg);
    fight();
  }
  expect([boss.life, realm.labHP.text, realm.labChlgTime.text]).toEqual([0, '0%', '还可挑战0次']);
  // A try that is bought now begins by itself.
  game.tap(realm.btnAdd);
  game.tap(game.shown(NyCSBossBuyTip.getMe()).btnSure);
  game.wait(100);
  fight();
  // The bought try was spent at once, so none is left to fight with, and one fewer can be bought.
  expect([realm.labChlgTime.text, realm.labBuyTime.text]).toEqual(['还可挑战0次', '还可购买4次']);
  // The spy starts only after the fights, so it sees just what is sent from here on.
  const send = vi.spyOn(postOf(player), 'send');
  game.wait(86_400_000);
  // More time passes after the hunt has ended, so that paying twice would show as a second letter.
  // The isPaid mark of the realm prevents that.
  game.wait(100_000);
  expect(send.mock.calls.filter(([, { text }]) => text.includes('秘境'))).toHaveLength(1);

  // The next one is stronger. Whoever looks elsewhere while it is opened is led to it.
  game.wait(86_400_000);
  // The market has asked on each of these days whether the player would come.
  while (MessageBox.getMe().isOpen) MessageBox.getMe().closeMe();
  game.wait(1000);
  guilds.addActivity(guild, 5000);
  // Moves the page to another realm, so that the waking of realm 1 below has to bring it back.
  game.tap(realm.btnNext);
  expect([realm.labName.text, realm.btnChlg.label, realm.labHP.text]).toEqual(['无碑将影', '开启', '100%']);
  SysRef.clanSecret.sendRpcNotice('6.129', { ntype: 5, nParm: 1 });
  game.wait(100);
  // boss is still the object of the first hunt and reads level 1, while the page already shows the
  // stronger one.
  expect([boss.level, realm.labName.text, realm.labChapter.text]).toEqual([1, '云底龙影', '二重雾']);
  // Other realms tell when they can be opened, and nothing else does.
  game.tap(realm.btnNext);
  game.wait(1000);
  // The rest holds for the whole guild, not just for the realm that was woken. A moment after the
  // waking slightly less than 48 hours are left, hence '47:'. The time of the hunt itself stays
  // hidden on a realm that is not hunted.
  expect([realm.btnChlg.disabled, realm.labtimer.text.slice(0, 3), realm.boxTime.visible]).toEqual([
    ...[true, '47:', false],
  ]);
});

test('mates go on with the hunt while the player is away', (game) => {
  const { player } = game;
  const guilds = guildsOf(player);
  const [guild] = guilds.ranking;
  guilds.admit(guild, player);
  guilds.addActivity(guild, 600);
  // Its master wakes a boss.
  game.wait(50_000);
  // open is the type of the realm woken last and the key to its entry in realms.
  const { open, realms } = guild.state<{
    open: number;
    realms: Map<number, { life: number; hurt: Map<string, object> }>;
  }>('woods', () => {
    throw new Error('no woods');
  });
  const realm = realms.get(open)!;
  const before = realm.hurt.size;
  game.sleep(3_600_000);
  game.wait(1100);
  // All members but the player have struck in the end, and not all of them had done so before the
  // hour away. The hour is well within the hunt, so it is not settle() that brought the last
  // robots.
  expect([before < guild.members.size - 1, realm.hurt.size]).toEqual([true, guild.members.size - 1]);
});

test('who wins meets a stronger one, who loses a weaker one', () => {
  // Levels run from 1 to 15 here. At either end the next level does not exist, so nextLevel keeps
  // the last one: 15 stays 15 and 1 stays 1.
  const exists = (level: number) => level >= 1 && level <= 15;
  expect([
    nextLevel(3, true, exists),
    nextLevel(3, false, exists),
    nextLevel(15, true, exists),
    nextLevel(1, false, exists),
  ]).toEqual([...[4, 2, 15, 1]]);
});

test('hunters who leave keep their share, and a guild that ends pays all of them', (game) => {
  const { player } = game;
  const mate = join(game, '灯下客');
  const guilds = guildsOf(player);
  const guild = guilds.found(player, '听雨楼', '');
  guilds.admit(guild, mate.player);
  guilds.addActivity(guild, 5000);
  game.wait(1100);
  SysRef.clanSecret.sendRpcNotice('6.129', { ntype: 5, nParm: 1 });
  game.wait(1100);
  mate.ask('6.129', { ntype: 4, nParm: 1 });
  mate.ask('6.19');
  const letters = () =>
    postOf(mate.player)
      .of(mate.player)
      .filter(({ text }) => text.includes('秘境一战收场'));
  // Leaving pays nothing while the hunt goes on, but the mate's damage stays in the realm's hurt
  // map.
  expect([guilds.of(mate.player), letters()]).toEqual([undefined, []]);
  // The player is the last member, so part() settles the hunt early and pays whoever is in the
  // hurt map, the mate included.
  guilds.dissolve(player);
  expect(letters()).toHaveLength(1);
});

test('a hunter who has left a guild of robots is paid although no player is there any more', (game) => {
  const { player } = game;
  const guilds = guildsOf(player);
  const [guild] = guilds.ranking;
  guilds.admit(guild, player);
  guilds.addActivity(guild, 5000);
  // Its robots wake a boss.
  game.wait(41_000);
  // Which realm the robots wake depends on the day and lies between 1 and 6: a today of 8 gives 1
  // + 2 = 3.
  SysRef.clanSecret.sendRpcNotice('6.129', { ntype: 4, nParm: 1 + (player.today % 6) });
  game.wait(100);
  guilds.leave(player);
  // This passes the end of the hunt. endHunts() goes through all guilds, so the one that the
  // player has left is settled as well.
  game.wait(86_500_000);
  game.wait(2000);
  expect(
    postOf(player)
      .of(player)
      .some(({ text }) => text.includes('秘境一战收场')),
  ).toBe(true);
});

test('whoever comes back while a realm is open finds the city as ever', async (game) => {
  const guilds = guildsOf(game.player);
  const guild = guilds.found(game.player, '灯下客', '');
  guilds.addActivity(guild, 5000);
  SysRef.sendRpcNotice('6.129', { ntype: 5, nParm: 1 });
  game.wait(1100);
  await game.changeDevice();
  // The button offers a fight and not a waking, so the hunt has outlasted the change of device.
  expect(game.open(SysRef.clanSecret).btnChlg.label).toBe('挑战');
});

test('whoever strikes a fallen boss moves up on the open page, and who joins later waits for the next one', (game) => {
  const { player } = game;
  const [first, second] = ['灯下客', '桥上客'].map((name) => join(game, name));
  const guilds = guildsOf(player);
  const guild = guilds.found(player, '听雨楼', '');
  for (const mate of [first, second]) guilds.admit(guild, mate.player);
  guilds.addActivity(guild, 5000);
  game.wait(1100);
  game.open(SysRef.clanSecret);
  SysRef.sendRpcNotice('6.129', { ntype: 5, nParm: 1 });
  game.wait(1100);
  const { realms } = guild.state<{ realms: Map<number, { life: number }> }>('woods', () => {
    throw new Error('no woods');
  });
  realms.get(1)!.life = 1;
  // The first mate fells the boss. The second then strikes twice at life 0, and since strike()
  // still adds up the harm, ends above the first.
  for (const mate of [first, second, second]) {
    mate.ask('6.129', { ntype: 4, nParm: 1 });
    mate.ask('7.12');
    game.wait(100);
  }
  // This robot joins after the waking, so isLate() keeps it out, and the ranking still has two
  // rows after the wait.
  guilds.admit(guild, player.robots[0]);
  game.wait(50_000);
  expect(SysRef.clanSecret.ranking.map(({ onlyId }) => Number(onlyId))).toEqual([second.player.id, first.player.id]);
});
