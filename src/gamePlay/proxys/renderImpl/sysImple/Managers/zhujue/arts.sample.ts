import type { Answers, Row } from '#sample';
import { artsOf, knownSkins, sample } from '#sample';
import { slotLevels } from './artSlots';
import { DaofaStep } from './DaofaStep';

const Result = { TOO_FEW: 2, TOP: 3, TOO_LOW: 4 } as const;
/** Who begins at a level knows some arts: how many, and how far they are. */
const beginnings = [
  [24, 1, 0],
  [40, 3, 4],
  [60, 5, 9],
] as const;
/** What lies beside the books that they have read. */
const BOOKS = '664020_80|664021_45|664022_12';

type Stage = Row<'mydb_huashendaofa_tbl'>;

/** The main character learns arts, stage by stage, and casts three of them in battles. */
export default sample((player): Answers => {
  const stages = new Map<number, Stage[]>();
  for (const row of player.table('mydb_huashendaofa_tbl')) {
    const sign = row['标识ID|d'];
    stages.set(sign, [...(stages.get(sign) ?? []), row]);
  }
  const arts = artsOf(player);
  arts.slots = () => slotLevels.filter((level) => player.level >= level).length;
  const { learned } = arts;
  const rowOf = (sign: number): Stage | undefined => stages.get(sign)?.[learned.get(sign) ?? -1];
  /** Some looks bring another skill, of the same level. */
  const skillOf = (row: Stage): readonly [id: number, level: number] => {
    const [other, wearer] = row['额外技能|s'].split('_').map(Number);
    const isWorn = knownSkins(player, 'looks').some(({ dwGwId, nId }) => dwGwId && nId === wearer);
    return [isWorn ? other : row['技能ID|d'], row['技能等级|d']];
  };
  const infoOf = (sign: number) => {
    const row = rowOf(sign);
    return { index: sign, lev: row?.['阶段|d'] ?? 0, star: row?.['星级|d'] ?? 0 };
  };

  const step = (sign: number, asked: number): number => {
    const now = rowOf(sign);
    const next = stages.get(sign)![now ? learned.get(sign)! + 1 : 0];
    if (!next) return Result.TOP;
    const kind = !now ? DaofaStep.ACTIVATE : next['星级|d'] > now['星级|d'] ? DaofaStep.STAR : DaofaStep.STAGE;
    // A second tap must not pay for a step that nobody has seen.
    if (asked !== kind || next['道法VIP使用限制|d'] > player.vip.level) return Result.TOO_LOW;
    if (!player.pay([next['消耗|s'], next['资源消耗|s']].filter(Boolean).join('|'))) return Result.TOO_FEW;
    learned.set(sign, now ? learned.get(sign)! + 1 : 0);
    player.allStrengthChanged();
    return 0;
  };

  return {
    opensWith: 33, // 修行
    begin: (level) => {
      const [, count, steps] = beginnings.findLast(([from]) => level >= from) ?? [0, 0, 0];
      for (const sign of [...stages.keys()].slice(0, count)) learned.set(sign, steps);
      if (count) player.gain(BOOKS);
    },
    login: () => player.send('3.27', { infos: [...learned.keys()].map(infoOf) }),
    adds: () => ({ attrs: [...learned.keys()].map((sign) => rowOf(sign)!['属性|s']).join('|') }),
    casts: (named) => ({
      arts: named.flatMap((id, i) => {
        const row = player.level >= slotLevels[i] && named.indexOf(id) === i ? rowOf(id) : undefined;
        return row ? { id, slot: i + 1, skill: skillOf(row) } : [];
      }),
    }),
    '3.52': ({ gradetype, index }) => {
      // Relics are raised by the same request.
      if (!stages.has(index)) return;
      const thecode = step(index, gradetype);
      player.send('3.53', { thecode, info: infoOf(index) });
    },
  };
});
