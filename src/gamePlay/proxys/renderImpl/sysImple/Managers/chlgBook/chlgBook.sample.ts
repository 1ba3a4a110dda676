import type { Row, StoredFight } from '#sample';
import { archiveOf, sample } from '#sample';

type Gate = Row<'mydb_GuoGuanZhanJiang_tbl'>;

const FUNCTION = 54;

/** The battles of all players for each gate that were the shortest, and those of the weakest team. */
type Best = Map<number, readonly [shortest: StoredFight, weakest: StoredFight]>;

const roundsOf = ({ record }: StoredFight): number => record.newroundsize ?? 0;
const powerOf = ({ record }: StoredFight): number => Number(record.leftfightscore);

/** Gate after gate, in rounds that end as the role grows older. */
export default sample((player) => {
  const gates = player.table('mydb_GuoGuanZhanJiang_tbl');
  const level = player.row('mydb_FunctionOpen_tbl', FUNCTION)!['开启等级|d'];
  const best = player.shared<Best>('passRecords', () => new Map());
  let round = 0;
  let passed = 0;
  let logs: { itemid: number; itemcount: number }[] = [];
  /** Since when the player can fight for this round. */
  let beginSec = 0;
  const paid = new Set<number>();

  const endOf = (gate?: Gate): number => player.created + (gate?.['创角时间|d'] ?? 0);
  const current = (): readonly Gate[] => {
    const first = gates.find((gate) => endOf(gate) > player.now);
    return gates.filter((gate) => gate['轮数|d'] === first?.['轮数|d']);
  };
  const turn = (): boolean => {
    const now = current()[0]?.['轮数|d'] ?? 0;
    const isNew = now !== round;
    if (isNew) {
      [round, passed, logs] = [now, 0, []];
      beginSec = player.now;
    }
    return isNew;
  };
  const tell = (): void => {
    const secVal = Math.max(0, endOf(current()[0]) - player.now);
    player.send('9.36', { info: { itemid: round, itemcount: passed }, secVal, logs, beginSec });
  };
  const isOpen = (gate: Gate): boolean => {
    const needed = gate['隐藏关开启需通关关卡|d'];
    if (!needed) return true;
    const log = logs.find(({ itemid }) => itemid === needed);
    return !!log && log.itemcount - beginSec <= gate['隐藏关开启需在通关时间|d'];
  };
  const remember = (gate: Gate, fight: StoredFight): void => {
    const [shortest, weakest] = best.get(gate['序号|d']) ?? [fight, fight];
    const now = [
      roundsOf(fight) < roundsOf(shortest) ? fight : shortest,
      powerOf(fight) < powerOf(weakest) ? fight : weakest,
    ] as const;
    best.set(gate['序号|d'], now);
    if (now.includes(fight)) archiveOf(player).keep(fight);
  };

  return {
    opensWith: FUNCTION,
    login: () => {
      turn();
      tell();
    },
    passes: () => {
      if (turn()) tell();
    },
    did: (what, count) => {
      // The time of a round counts from the first moment at which it can be played. Levels can come several at once.
      const isReached = what === 'roleLevel' && player.level >= level && player.level - count < level;
      if (isReached && !passed) beginSec = player.now;
    },
    '9.37': () => {
      turn();
      const gate = current().find((row) => row['关数|d'] === passed + 1);
      if (!gate || !isOpen(gate) || !player.teams[0].infos.length) return;
      const record = player.fight(gate['引用副本id|d']);
      const [fight] = player.lastFights;
      const fought = round;
      player.play(record, (win) => {
        if (!win) return {};
        remember(gate, fight);
        // Asked for twice in a row, a gate pays once.
        if (paid.has(gate['序号|d'])) return { tell };
        paid.add(gate['序号|d']);
        // The round may have ended meanwhile: the prize is earned all the same.
        if (fought === round && passed + 1 === gate['关数|d']) logs.push({ itemid: ++passed, itemcount: player.now });
        return { items: gate['关卡奖励|s'], tell };
      });
    },
    '9.38': ({ logs: [asked] = [] }) => {
      const gate = current().find((row) => row['关数|d'] === asked?.round);
      const fights = gate ? new Set(best.get(gate['序号|d'])) : [];
      player.send('9.38', { logs: [...fights].map((fight) => ({ round: roundsOf(fight), fightId: fight.id })) });
    },
  };
});
