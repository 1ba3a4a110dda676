import { postOf, sample, seasonOf, starsFor, starsOf } from '#sample';
import { heroesIn, PassageAsk } from './gemRules';

/** The first reward was given. */
const GIVEN = 1 << 31;
const LINE_UP = 18;
const FUNCTION = 122;
const MODES = [1, 2, 3];
/** Days that a mode stays. */
const DAYS = 3;
/** Results of "28.157". */
const Ret = {
  ER_SUCC: 0,
  ER_OPEN: 1,
  ER_GET: 2,
  ER_STARS: 3,
  ER_EXIST: 4,
  ER_LOCK: 5,
  ER_FORMATION: 8,
  ER_FULL: 9,
} as const;
const FULL = 7;

/** The secret passage: every third day it changes its width. Who walks to its end finds it harder the next time. */
export default sample((player) => {
  const stages = player.table('mydb_gemFB1_tbl');
  const chests = player.table('mydb_gemFBstar1_tbl');
  const difficulties = new Map(MODES.map((mode) => [mode, 1]));
  const won = new Map<number, number>();
  let stars: number[] = [];
  let season = -1;

  const now = () => seasonOf(player, DAYS, 0);
  const mode = () => MODES[season % MODES.length];
  const difficulty = () => difficulties.get(mode()) ?? 1;
  const rowsOf = (dif = difficulty()) => stages.filter((row) => row['模式|d'] === mode() && row['难度|d'] === dif);

  const chestsNow = () => chests.filter((row) => row['模式|d'] === mode() && row['难度|d'] === difficulty());
  const isReached = (row: (typeof chests)[number]): boolean =>
    [...won.values()].reduce((sum, bits) => sum + starsOf(bits), 0) >= row['星星数|d'];

  /** A new mode, once the old one has had its days. */
  const turn = (): void => {
    const { number } = now();
    if (number === season) return;
    const due = season >= 0 ? chestsNow().filter((row) => !stars.includes(row['星星数|d']) && isReached(row)) : [];
    postOf(player).sendUnclaimed(player, '密道星级宝箱', due.map((row) => row['阶段奖励|s']).join('|'));
    if (season >= 0 && won.size >= rowsOf().length && rowsOf(difficulty() + 1).length)
      difficulties.set(mode(), difficulty() + 1);
    season = number;
    won.clear();
    stars = [];
  };
  const sync = (): void => {
    turn();
    player.send('28.158', {
      type: mode(),
      difficulty: difficulty(),
      index: won.size,
      stars,
      refreshtime: now().left,
      nowdifficulty: [...difficulties].map(([itemid, itemcount]) => ({ itemid, itemcount })),
      gamelevel: [...won].map(([insindex, doneinfo]) => ({ insindex, doneinfo })),
    });
  };

  const fight = (index: number): number => {
    const stage = rowsOf()[index - 1];
    if (!stage) return Ret.ER_EXIST;
    if (index > 1 && !won.has(index - 1)) return Ret.ER_LOCK;
    const atBegin = won.get(index) ?? 0;
    if ((atBegin & FULL) === FULL) return Ret.ER_FULL;
    const heroes = player.teams[LINE_UP].infos.length;
    if (!heroes || heroes > heroesIn(mode())) return Ret.ER_FORMATION;
    const bits = starsFor(player, LINE_UP, [
      { kind: stage['条件1|d'], compare: stage['条件1判断|d'], count: stage['条件1参数|d'] },
      { kind: stage['条件2|d'], compare: stage['条件2判断|d'], count: stage['条件2参数|d'] },
    ]);
    const begun = season;
    player.play(player.fight(stage['副本id|d'], LINE_UP), (win) => {
      if (!win) return { tell: sync };
      // The passage may have changed meanwhile: what was won there is theirs all the same.
      const before = begun === season ? (won.get(index) ?? 0) : atBegin;
      if (begun === season) won.set(index, before | bits | GIVEN);
      return { items: before ? '' : stage['首通奖励|s'], tell: sync };
    });
    return Ret.ER_SUCC;
  };

  const claim = (need: number): number => {
    const row = chestsNow().find((each) => each['星星数|d'] === need);
    if (!row) return Ret.ER_EXIST;
    if (stars.includes(need)) return Ret.ER_GET;
    if (!isReached(row)) return Ret.ER_STARS;
    stars = [...stars, need];
    player.award(row['阶段奖励|s']);
    sync();
    return Ret.ER_SUCC;
  };

  return {
    opensWith: FUNCTION,
    login: sync,
    newDay: sync,
    '28.157': ({ index, optype, stars: need }) => {
      turn();
      const errcode = optype === PassageAsk.OP_FIGHT ? fight(index) : claim(need);
      player.send('28.157', { optype, index, stars: need, errcode });
    },
  };
});
