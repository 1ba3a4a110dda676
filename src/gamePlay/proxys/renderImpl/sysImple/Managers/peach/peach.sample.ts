import { Hires, sample } from '#sample';
import { MAX, peachesLeft, SWEEPS, sweptPlace } from './orchard';

const FUNCTION = 74;
const PASS = 13;
/** Of modes that heroes are lent for. */
const PEACH = 1;
/** Of their power, what those have used who begin at a higher level. */
const CAUTION = 0.8;
const TREE = '桃树索引|d';
const PLACE = '桃子|d';
const Refusal = { CLOSED: 1, TAKEN: 2, OUT_OF_TURN: 3, NO_LINE_UP: 4 } as const;

/** Five peaches a day from guarded trees, each for a battle or, with the garden's pass, for a sweep. */
export default sample((player) => {
  const pass = player.table('mydb_ZhanLing_tbl').find((row) => row['战令类型|d'] === PASS)!;
  const peaches = player.table('mydb_pantaoyuan_tbl');
  const gifts = player.table('mydb_pantaoyuanjieduan_tbl');
  const days = pass['计时天数|d'];
  let end = player.today + days;
  let isPaid = false;
  /** How many the player has ever won. */
  let won = 0;
  let daygotpeachcount = 0;
  let stepprizeindex = 0;
  let sweepcount = player.setting(SWEEPS);

  /** The last tree bears again and again. */
  const next = () => peaches[won < peaches.length ? won : peaches.length - MAX + (won % MAX)];
  const left = () => peachesLeft({ daygotpeachcount, sweepcount }, player.setting(SWEEPS));
  const tell = (): void => {
    const { [TREE]: treeindex, [PLACE]: peachindex } = next();
    const state = { treeindex, peachindex, hightreelev: treeindex };
    player.send('7.26', { ...state, daygotpeachcount, stepprizeindex, sweepcount });
  };
  /** A peach is worth a point of the pass. */
  const pick = (): void => player.did(`pass${PASS}`, 1);

  const powerOf = (insid: number): number =>
    (player.row('mydb_insgenmon_tbl', insid)?.['刷怪|s'] ?? '')
      .split('|')
      .reduce((sum, foe) => sum + (player.row('mydb_monster_tbl', Number(foe.split('_')[0]))?.['展示战力|d'] ?? 0), 0);

  const challenge = (treeindex: number, peachindex: number): number => {
    const peach = next();
    if (!left()) return Refusal.TAKEN;
    if (peach[TREE] !== treeindex || peach[PLACE] !== peachindex) return Refusal.OUT_OF_TURN;
    if (!player.teams[0].infos.length) return Refusal.NO_LINE_UP;
    const { record } = player.battle({ insid: peach['副本ID|d'], joins: Hires.of(player, PEACH).joins });
    player.play(record, (win) => {
      // Asked for twice, it is picked once.
      if (!win || next() !== peach || !left()) return { tell };
      won++;
      daygotpeachcount++;
      pick();
      return { items: peach['奖励|s'], tell };
    });
    return 0;
  };

  const sweep = (): void => {
    if (!isPaid || !sweepcount || !left()) return;
    const { [TREE]: tree, '副本ID|d': insid } = next();
    const place = sweptPlace({ sweepcount }, player.setting(SWEEPS));
    const peach = peaches.find((row) => row[TREE] === tree && row[PLACE] === place)!;
    sweepcount--;
    // Whom the heroes would beat need not be fought later; a guard who is too strong for them stays.
    const { joins } = Hires.of(player, PEACH);
    if (player.teams[0].infos.length && player.battle({ insid, joins, isShow: true }).win) won++;
    player.award(peach['扫荡奖励|s']);
    pick();
    tell();
  };

  const claim = (index: number): number => {
    const gift = gifts[stepprizeindex];
    if (!gift || gift['索引ID|d'] !== index) return 1;
    if (gift[TREE] > next()[TREE]) return 2;
    stepprizeindex = index;
    player.award(gift['奖励物品|s']);
    tell();
    return 0;
  };

  return {
    opensWith: FUNCTION,
    begin: () => {
      won = peaches.filter((row) => powerOf(row['副本ID|d']) <= player.power * CAUTION).length;
      won = Math.min(peaches.length - MAX, won - (won % MAX));
    },
    login: tell,
    newDay: () => {
      sweepcount = player.setting(SWEEPS);
      daygotpeachcount = 0;
      if (player.today >= end) isPaid = false;
      while (end <= player.today) end += days;
      tell();
    },
    paid: (recharge) => {
      isPaid ||= recharge === pass['充值类型id|d'];
    },
    '7.24': ({ peachindex, sweep: isSweep, treeindex }) => {
      if (isSweep) return sweep();
      const thecode = challenge(treeindex, peachindex);
      if (thecode) player.send('7.25', { thecode });
    },
    '7.27': ({ index }) => player.send('7.28', { thecode: claim(index) }),
  };
});
