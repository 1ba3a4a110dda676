import type { Player } from '#sample';
import { lookOf, postOf, sample, starsFor, starsOf } from '#sample';
import { LEFT_TEAM, RIGHT_TEAM, StarClaim } from './castRules';
import { PILLAR_FUNCTION } from './pillarRules';

/** Code of "7.30": a pillar has nobody of its own. */
const ONE_TEAM = 1;
const WEEK = 7;
const RANKED = 50;

interface Score {
  readonly level: number;
  readonly stars: number;
  readonly week: number;
}

/** Both pillars for a week: who has held all stages finds harder ones in the next. */
export default sample((player) => {
  const rows = player.table('mydb_shenzhuguanqia_tbl');
  const gifts = player.table('mydb_shenzhudabiao_tbl');
  const scores = player.shared('both pillars', () => new Map<Player, Score>());
  const hardest = Math.max(...rows.map((row) => row['关卡难度|d']));
  let won = new Map<number, number>();
  const claimed = new Set<number>();
  let level = 1;
  let begun = 0;

  const stages = () => rows.filter((row) => row['关卡难度|d'] === level);
  const total = (): number => [...won.values()].reduce((sum, bits) => sum + starsOf(bits), 0);
  const isOpen = (): boolean =>
    player.level >= (player.row('mydb_FunctionOpen_tbl', PILLAR_FUNCTION)?.['开启等级|d'] ?? 0);
  const weekOf = (): number => Math.floor((player.serverDay - 1) / WEEK);
  const ends = (): number => player.beginOf(player.today - ((player.serverDay - 1) % WEEK) + WEEK);

  const tell = (): void => {
    scores.set(player, { level, stars: total(), week: begun });
    const bits = stages().map((row) => won.get(row['关卡序号|d']) ?? 0);
    player.send('28.168', {
      level,
      stage: won.size + 2,
      amount_stars: total(),
      last_rest: begun,
      stage_info: bits.map(starsOf),
      stage_state: bits,
      reset_count_down: ends() - player.now,
      reward_state_key: [...claimed],
      reward_state_value: [...claimed].map(() => 1),
    });
  };
  /** Stars that were never claimed pay all the same. */
  const sendUnclaimed = (): void => {
    const due = gifts.filter(({ '关卡难度|d': of, '达成星级|d': stars }) => of === level && stars <= total());
    const items = due.flatMap((row) => (claimed.has(row['达成星级|d']) ? [] : row['奖励内容|s'])).join('|');
    const text = '这一周的柱子守完了，还没领的星礼随信送到。';
    if (items) postOf(player).send(player, { title: '双柱星礼', text, items });
  };
  const begin = (): void => {
    if (begun === weekOf() + 1) return;
    sendUnclaimed();
    if (begun && won.size === stages().length) level = Math.min(hardest, level + 1);
    begun = weekOf() + 1;
    won = new Map();
    claimed.clear();
  };

  /** Nobody holds both pillars at once. */
  const hasTwoTeams = (): boolean => {
    const [left, right] = [LEFT_TEAM, RIGHT_TEAM].map((team) =>
      player.teams[team].infos.map(({ cardonlyid }) => cardonlyid),
    );
    return left.length > 0 && right.length > 0 && !left.some((hero) => right.includes(hero));
  };
  const fight = (stage: number): void => {
    const row = stages().find((each) => each['关卡序号|d'] === stage);
    if (!row || !isOpen() || stage > won.size + 1) return;
    const ofWeek = won;
    if (!hasTwoTeams()) {
      player.result('7.30', ONE_TEAM);
      return;
    }
    const bits = starsFor(player, LEFT_TEAM, [
      { kind: row['条件2类型枚举|d'], compare: row['条件2比较符|d'], count: row['条件2参数|d'] },
      { kind: row['条件3类型枚举|d'], compare: row['条件3比较符|d'], count: row['条件3参数|d'] },
    ]);
    const left = player.fight(row['左柱副本id|d'], LEFT_TEAM);
    // Once the left pillar has fallen nobody fights for the right one.
    const right = left.win ? [player.fight(row['右柱副本id|d'], RIGHT_TEAM)] : [];
    player.play([left, ...right], (win) => {
      if (!win) return { tell };
      // A new week may have begun meanwhile: the prize is earned all the same.
      const isFirst = !ofWeek.has(stage);
      ofWeek.set(stage, (ofWeek.get(stage) ?? 0) | bits);
      return { items: isFirst ? row['关卡奖励|s'] : '', tell };
    });
  };

  const claim = (stars: number): number => {
    const gift = gifts.find((row) => row['关卡难度|d'] === level && row['达成星级|d'] === stars);
    if (!gift) return StarClaim.er_reward_other;
    if (claimed.has(stars)) return StarClaim.er_reward_done;
    if (total() < stars) return StarClaim.er_reward_limite;
    claimed.add(stars);
    player.award(gift['奖励内容|s']);
    return StarClaim.er_success;
  };

  /** Robots hold what their place among the strongest lets expect. */
  const ranking = () => {
    const most = 3 * rows.filter((row) => row['关卡难度|d'] === hardest).length;
    const robots = player.robots.slice(0, RANKED).map((who, i) => ({
      who,
      level: Math.max(1, hardest - Math.floor(i / 12)),
      stars: Math.max(1, most - (i % 12) * 2),
    }));
    const people = [...scores]
      .filter(([, { stars, week }]) => stars > 0 && week === begun)
      .map(([who, score]) => ({ who, ...score }));
    return [...people, ...robots].sort((a, b) => b.level - a.level || b.stars - a.stars).slice(0, RANKED);
  };

  return {
    ends: () => void scores.delete(player),
    opensWith: PILLAR_FUNCTION,
    login: () => {
      begin();
      tell();
    },
    newDay: () => {
      begin();
      tell();
    },
    '7.30': ({ stage }) => fight(stage),
    '28.169': ({ stars }) => {
      const result = claim(stars);
      player.send('28.169', { stars, result });
      if (!result) tell();
    },
    '28.170': () =>
      player.send('28.170', {
        onlyid: player.id,
        info: ranking().map(({ level: difficulty, stars, who }, i) => ({
          rank: i + 1,
          name: who.name,
          head_id: lookOf(player, who),
          frame_id: who.frame ?? 0,
          stars,
          level: difficulty,
        })),
      }),
  };
});
