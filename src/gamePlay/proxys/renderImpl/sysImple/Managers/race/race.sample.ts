import type { Person } from '#sample';
import { asList, isUnlocked, mondayOf, placeOf, postOf, rankBy, sample, Tries } from '#sample';
import { eTeQuanType } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eTeQuanType';
import { ANY_CAMP, RACE_FUNCTION, RACE_RANKING, RACE_TEAM, RaceAsk, raceTries } from './raceTower';

const Refusal = { CLOSED: 1, TOO_HIGH: 2, NO_TRIES: 3, NO_BUYS: 4, TOO_POOR: 5, WRONG_CAMPS: 6, NOBODY: 7 } as const;
/** The day with the number 0 was one. */
const THURSDAY = 4;
/** Some robots never come, others on four of five days. */
const HABITS = 5;
const DAY = 86_400;
/** Floors that they win each time. */
const VISIT = 3;

/** Battles for the floors of camp towers. When all towers of a wave are done, the next wave begins. */
export default sample((player) => {
  const floors = player.table('mydb_zhongzuta_tbl');
  const prizes = player.table('mydb_zhongzutapaihang_tbl');
  const days = new Map(player.table('mydb_zhongzutakaiqi_tbl').map((row) => [row['种族|d'], row['开放时间|s']]));
  const tries = new Tries(player, raceTries, () => ({
    free: player.privilege(eTeQuanType.ETQT_ZZT_FREE),
    buys: player.privilege(eTeQuanType.ETQT_ZZT_BUY),
  }));
  const cleared = new Map<number, number>();
  let wave = 1;
  let score = 0;

  const inOrder = floors.toSorted((a, b) => a['轮数|d'] - b['轮数|d'] || a['序号|d'] - b['序号|d']);
  const opened = player.beginOf(player.today - player.serverDay + 1);
  /** Set while its places are rewarded: it may have ended days ago, when nobody was here. */
  const week = player.shared('race week', () => ({ ended: 0 }));
  /**
   * Robots go as far as their power carries them, too, but some come more often than others. They come at all hours: at
   * midnight, when places are rewarded, nobody leaps ahead.
   */
  const scoreOf = ({ id, power }: Person): number => {
    const days = ((week.ended || player.now) - opened) / DAY;
    const visits = days * ((Number(id) % HABITS) / HABITS);
    const passed = inOrder.slice(0, Math.round(visits * VISIT)).filter((row) => row['推荐战力|d'] <= power);
    return passed.reduce((sum, row) => sum + row['积分|d'], 0);
  };
  rankBy(player, RACE_RANKING, () => score, { worthOf: scoreOf });
  const lastPlace = (): number => {
    week.ended = player.beginOf(mondayOf(player.today));
    const place = placeOf(player, RACE_RANKING);
    week.ended = 0;
    return place;
  };
  const sync = (): void =>
    player.send('16.62', {
      wave,
      daybuytime: tries.bought,
      dayfighttime: tries.used,
      myScore: score,
      orders: [...cleared].map(([itemid, itemcount]) => ({ itemid, itemcount })),
    });

  const isOpen = (race: number): boolean => {
    const weekday = (player.today + THURSDAY) % 7;
    const isItsDay = weekday === 0 || (days.get(race) ?? '').split('_').includes(`${weekday}`);
    return isItsDay && isUnlocked(player, RACE_FUNCTION);
  };
  const campOf = (cardonlyid: number): number =>
    player.row('mydb_cardobj_tbl', player.heroes.get(cardonlyid)?.cardid ?? 0)?.['阵营|d'] ?? -1;

  /** The next floors, as soon as nobody waits on the old ones. */
  const turnWave = (): void => {
    const isDone = (race: number) => (cleared.get(race) ?? 0) >= lastOf(race);
    const lastOf = (race: number) => floors.filter((row) => row['种族|d'] === race && row['轮数|d'] === wave).length;
    if (![...days.keys()].every(isDone) || !floors.some((row) => row['轮数|d'] === wave + 1)) return;
    wave++;
    cleared.clear();
  };

  const fight = (race: number, order: number): number => {
    const floor = floors.find(
      (row) => row['种族|d'] === race && row['轮数|d'] === wave && row['序号|d'] === order && order >= 1,
    );
    if (!floor || order !== (cleared.get(race) ?? 0) + 1) return Refusal.TOO_HIGH;
    if (!isOpen(race)) return Refusal.CLOSED;
    const team = player.teams[RACE_TEAM].infos;
    if (!team.length) return Refusal.NOBODY;
    const fitting = team.filter(({ cardonlyid }) => [race, ANY_CAMP].includes(campOf(cardonlyid))).length;
    if (fitting < floor['阵营要求|d']) return Refusal.WRONG_CAMPS;
    if (!tries.take()) return Refusal.NO_TRIES;
    const record = player.fight(floor['关卡id|d'], RACE_TEAM);
    player.did('towerFight');
    const result = { items: [...player.found()] };
    player.send('16.64', { prizeitems: [...(record.win ? asList(floor['通关奖励|s']) : []), ...result.items] });
    player.play(record, (win) => {
      // A defeat costs no try.
      if (!win) tries.giveBack();
      // Asked for twice, it is won once.
      if (!win || floor['轮数|d'] !== wave || order !== (cleared.get(race) ?? 0) + 1) return { result, tell: sync };
      cleared.set(race, order);
      score += floor['积分|d'];
      turnWave();
      return { items: floor['通关奖励|s'], result, tell: sync };
    });
    sync();
    return 0;
  };

  const sweep = (race: number, order: number): number => {
    const floor = floors.find(
      (row) => row['种族|d'] === race && row['轮数|d'] === wave && row['序号|d'] === order && order >= 1,
    );
    if (!floor || order > (cleared.get(race) ?? 0)) return Refusal.TOO_HIGH;
    if (!isOpen(race)) return Refusal.CLOSED;
    if (!tries.take()) return Refusal.NO_TRIES;
    player.did('towerFight');
    player.send('16.65', { prizeitems: player.earn(floor['扫荡奖励|s']) });
    sync();
    return 0;
  };

  return {
    opensWith: RACE_FUNCTION,
    login: sync,
    newDay: (isNewWeek) => {
      const place = isNewWeek ? lastPlace() : -1;
      const items = place > 0 && prizes.find((row) => row['rank|d'] >= place)?.['rwd|s'];
      if (items)
        postOf(player).send(player, {
          title: '阵营塔每周排名奖励',
          text: `上一周你在阵营塔排第${place}名。塔还在，继续往上。`,
          items: items.replaceAll(',', '_').replaceAll(';', '|'),
        });
      sync();
    },
    '16.63': ({ parm1, parm3, querytype }) => {
      if (querytype === RaceAsk.FIGHT) {
        const thecode = fight(parm1, parm3);
        if (thecode) player.send('16.64', { thecode });
      } else if (querytype === RaceAsk.SWEEP) {
        const thecode = sweep(parm1, parm3);
        if (thecode) player.send('16.65', { thecode });
      } else if (querytype === RaceAsk.BUY) {
        player.send('16.66', { thecode: { done: 0, none: Refusal.NO_BUYS, poor: Refusal.TOO_POOR }[tries.buy()] });
        sync();
      }
    },
  };
});
