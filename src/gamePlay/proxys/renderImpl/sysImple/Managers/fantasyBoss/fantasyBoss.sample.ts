import { event, sample } from '#sample';
import { FloorFlag, has } from './floorFlags';

const TYPE = 25;
const BOSS = 55;
const SHOP = 56;
const Refusal = { CLOSED: 1, CHANGED: 2, OVER: 3, WRONG: 4, FIGHTING: 5, NOBODY: 6 } as const;

/** Floors of a dream: each day opens more, and each boss hides the next. What it hides is on sale once it is beaten. */
export default sample((player) => {
  const floors = player.table('mydb_huanjingshouling_tbl');
  const flags = new Map<number, number>();
  const flagsOf = (floor: number): number => flags.get(floor) ?? 0;
  let isFighting = false;
  const isOpen = (row: (typeof floors)[number]): boolean => run.day >= row['天数|d'];
  const next = () => floors.find((row) => !has(flagsOf(row['层数|d']), FloorFlag.KILLED));
  const run = event(player, TYPE, BOSS, {
    invites: () => {
      const row = next();
      return !!row && isOpen(row);
    },
    over: () => {
      flags.clear();
      tell();
    },
  });
  event(player, TYPE, SHOP, { price: (item) => `${item['关键字3|d']}_${item['关键字1|d']}` });
  const tell = (): void =>
    player.send('28.77', {
      timesec: Math.max(0, run.endtime - player.now),
      infos: floors.map((row) => ({ itemid: row['序号|d'], itemcount: flagsOf(row['层数|d']) })),
    });
  const refusalOf = (index: number): number => {
    const row = floors.find((each) => each['序号|d'] === index);
    if (!run.id) return Refusal.CLOSED;
    if (!row || row !== next()) return Refusal.WRONG;
    if (!isOpen(row)) return Refusal.CHANGED;
    if (run.day >= row['天数|d'] + row['持续时间|d']) return Refusal.OVER;
    if (isFighting) return Refusal.FIGHTING;
    return player.fighters.length ? 0 : Refusal.NOBODY;
  };

  return {
    opensWith: run,
    login: tell,
    newDay: tell,
    sells: (recharge) => {
      const row = floors.find((each) => each['充值id|d'] === recharge);
      return !row || (run.id > 0 && has(flagsOf(row['层数|d']), FloorFlag.KILLED));
    },
    paid: (recharge) => {
      const floor = floors.find((each) => each['充值id|d'] === recharge)?.['层数|d'];
      if (!floor) return;
      flags.set(floor, flagsOf(floor) | FloorFlag.BOUGHT);
      tell();
    },
    '28.78': ({ nindex }) => {
      const nRet = refusalOf(nindex);
      if (nRet) {
        player.send('28.78', { nindex, nRet });
        return;
      }
      const row = floors.find((each) => each['序号|d'] === nindex)!;
      const isCounted = run.watch();
      isFighting = true;
      player.play(player.fight(row['副本id|d']), (win) => {
        isFighting = false;
        if (!win) return {};
        if (isCounted()) flags.set(row['层数|d'], flagsOf(row['层数|d']) | FloorFlag.KILLED);
        return { items: row['击杀奖励|s'], tell };
      });
    },
  };
});
