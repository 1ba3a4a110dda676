/*
 * Runs the server side of the corridor for one player, whose progress lives in the variables of
 * this closure. `begin` starts a week: it picks the difficulty, forgets the cleared stages and
 * adds floor 1. A '7.36' request goes to `fight`, which checks the stage, runs the battle and
 * books the win in a callback; a beaten boss adds the next floor through `reach`. `sync` then
 * sends the state as '7.35'. `begin` must have run before a fight can pass, since there are no
 * floors until then.
 */
import type { pbAbyssLevel, pbFormationUnitDB } from '#netData';
import { Corridor, isUnlocked, LoanMode, Loans, sample, summed } from '#sample';
import { ABYSM_FUNCTION, isMet, StageKind, teams, waitsFor } from './abysmRules';

const MAIN_LINE_UP = 0;
/** A result of "7.36". */
const BARRED_JOB = 1;
/** The score of its pass, which keeps it. */
const POINTS = 701066;
const PASS = 'pass17';
/** The highest level of a blessing. */
const MOST = 5;
/** What harries players on each floor besides its foes. */
const blessings = [1103, 1102, 1104, 1109, 1107, 1105];

type Level = Pick<pbAbyssLevel, 'level' | 'isbossclear' | 'bossstar' | 'lastfightstage' | 'monsterbuff'>;

/** A corridor a week: floor after floor, as hard as the player has earned. */
export default sample((player) => {
  const stages = player.table('mydb_shenyuanhuilang_tbl');
  const difficulties = player.table('mydb_shenyuannandu_tbl');
  // An empty piece becomes 0 rather than NaN, so callers have to cope with an id of 0.
  const numbers = (text: string, separator: string) => text.split(separator).map(Number);
  const cleared = new Set<number>();
  const levels: Level[] = [];
  /** Floors beaten, by difficulty. */
  const beaten = new Map<number, number>();
  let difficulty = 1;
  /** When the one began that they know. */
  let starttime = 0;

  const loans = Loans.of(player, LoanMode.ABYSS);
  /** Undefined for heroes that were hired on another day. */
  const jobOf = (unit: pbFormationUnitDB): number | undefined =>
    player.row('mydb_cardobj_tbl', loans.formOf(unit))?.['职业|d'];
  const corridor = Corridor.of(player);
  const floorsOf = (dif: number) =>
    Math.max(...stages.filter((row) => row['难度|d'] === dif).map((row) => row['层数|d']));
  const sync = (): void => {
    if (!starttime) return;
    const maxfightlevel = levels.length;
    player.send('7.35', {
      difficulty,
      starttime,
      endtime: corridor.endtime,
      maxfightlevel,
      clearstage: [...cleared],
      levelinfo: levels,
    });
  };
  const hardship = () => difficulties.find((row) => row['难度|d'] === difficulty);
  const reach = (level: number): void => {
    // Blessings go round with the floors: floor 1 takes 1103, floor 6 takes 1105 and floor 7 takes
    // 1103 again. Their level follows the difficulty up to 5.
    const buffs = new Map([[blessings[(level - 1) % blessings.length], Math.min(difficulty, MOST)]]);
    // Where the difficulty names a buff that is already there, the higher level stays: 1103 at
    // level 3 and a piece "1103_4" give level 4.
    for (const [id, lev] of (hardship()?.['BUFF|s'] ?? '').split('|').map((each) => numbers(each, '_')))
      if (id) buffs.set(id, Math.max(lev, buffs.get(id) ?? 0));
    const monsterbuff = Array.from(buffs, ([val1, val2]) => ({ val1, val2 }));
    levels.push({ level, isbossclear: false, bossstar: 0, lastfightstage: 0, monsterbuff });
  };

  /** A new corridor, when there is none or the old one has ended. */
  const begin = (): boolean => {
    if (!isUnlocked(player, ABYSM_FUNCTION)) return false;
    corridor.open();
    // The same begin time means that this corridor is already known, and starting over would wipe
    // its progress.
    if (starttime === corridor.begintime) return false;
    // `beaten` outlives the corridors, because a difficulty opens by the floors beaten one step
    // below it.
    const reached = difficulties.filter(
      (row) => player.level >= row['解锁条件1|d'] && (beaten.get(row['难度|d'] - 1) ?? 0) >= row['解锁条件2|d'],
    );
    // Has to be set before `reach(1)`, which reads it for the buffs. The last matching row wins,
    // so the rows must stand in rising order.
    difficulty = reached.at(-1)?.['难度|d'] ?? 1;
    starttime = corridor.begintime;
    cleared.clear();
    levels.length = 0;
    reach(1);
    return true;
  };
  const goOn = (): void => {
    if (begin()) sync();
  };

  const fight = (id: number): void => {
    const stage = stages.find((row) => row['id|d'] === id && row['难度|d'] === difficulty);
    const level = levels.find((each) => each.level === stage?.['层数|d']);
    // Unknown, unreached or cleared stages end here without an answer, as does a request for a
    // corridor that has been replaced since.
    if (!stage || !level || cleared.has(id) || starttime !== corridor.begintime) return;
    if (!isMet(numbers(stage['开启条件|s'], '_'), cleared)) return;
    if (waitsFor(stage['解锁天数|d'], starttime, player.now) > 0) return;
    const type = stage['关卡类型|d'];
    const own = player.teams[teams[type]];
    // Yesterday's guests have gone home.
    const team = own.infos.some((unit) => loans.formOf(unit)) ? own : player.teams[MAIN_LINE_UP];
    const jobs = numbers(stage['英雄职业限制|s'], '|');
    // A hero without a known job counts as having the first allowed one, so departed guests don't
    // bar the team.
    if (team.infos.some((unit) => !jobs.includes(jobOf(unit) ?? jobs[0]))) {
      player.result('7.36', BARRED_JOB);
      return;
    }
    const foeStatuses = level.monsterbuff.map(({ val1, val2 }) => [val1, val2] as const);
    const { lives, record } = player.battle({
      insid: stage['副本id|d'],
      line: loans.lineOf(team),
      foeStatuses,
      foeAttrs: hardship()?.['难度属性加成|s'],
    });
    const standing = [...lives.values()].filter((share) => share > 0).length;
    // Kept for the callback, because `starttime` may have moved on by the time it runs.
    const season = starttime;
    player.play(record, (win) => {
      // The corridor may have ended meanwhile: what was won there is theirs all the same.
      const isNow = season === starttime;
      if (isNow) Object.assign(level, { lastfightstage: id });
      // Asked for twice, it is won once.
      if (!win || (isNow && cleared.has(id))) return { tell: sync };
      // With 4 of 6 standing, 3 * 4 / 6 gives 2 stars; 1 of 6 gives 0.5, rounded up to 1. Other
      // stages give none.
      const stars = type === StageKind.BOSS ? Math.max(1, Math.ceil((3 * standing) / Math.max(1, lives.size))) : 0;
      if (isNow) cleared.add(id);
      if (isNow && type === StageKind.BOSS) {
        Object.assign(level, { isbossclear: true, bossstar: stars });
        beaten.set(difficulty, Math.max(beaten.get(difficulty) ?? 0, level.level));
        if (level.level < floorsOf(difficulty)) reach(level.level + 1);
      }
      const ofStar = [stage['星级奖励|s'], stage['星级奖励难度加成|s']];
      // Both star rewards are repeated for each star, so 2 stars add four texts to the reward for
      // passing. Empty ones are dropped before joining.
      const items = [stage['通关奖励|s'], ...Array.from({ length: stars }, () => ofStar).flat()].filter(Boolean);
      return { items: summed(items.join('|')), tell: sync };
    });
  };

  return {
    opensWith: ABYSM_FUNCTION,
    login: () => {
      begin();
      sync();
    },
    newDay: goOn,
    hasPlaceFor: (item) => item === POINTS,
    keeps: (_, count) => player.did(PASS, count),
    // A new level can unlock the corridor. One that is running keeps its difficulty, as `begin`
    // stops at the same begin time.
    did: (what) => {
      if (what === 'roleLevel') goOn();
    },
    '7.36': ({ operate, stageid }) => {
      if (operate === 0) fight(stageid);
    },
  };
});
