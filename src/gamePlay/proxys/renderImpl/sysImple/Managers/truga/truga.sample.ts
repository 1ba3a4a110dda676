import type { Person, Player } from '#sample';
import {
  activeArraysOf,
  BetRefusal,
  CONTESTS,
  Cup,
  CupDesk,
  contestField,
  cupNotice,
  isPlayer,
  postOf,
  prizeAt,
  robotOf,
  sample,
  serverOfClimber,
  towerOf,
} from '#sample';
import { ACT, BARRAGE, PREPARATION, TEAM, TrugaAsk } from './trugaRules';

/** A selection, the last 64 and the last eight: twelve rounds in less than two days. */
const STAGES = [6, 3, 3];
const PERIODS = [5400, 4500, 3600] as const;
/** Seconds of a season of the tower. */
const SEASON = 14 * 24 * 3600;
/** Seconds in which a fight plays; then its result shows. */
const PLAYS = 90;
const MOST = 256;
const POINTS = 10;
/** Seconds before it begins in which players hear of it. */
const NEAR = 600;
/** Code of "31.201" and "31.202" while line-ups can't change. */
const TOO_LATE = 1;
/** Of "31.188": nobody has met yet. */
const NO_GUESS = 1;
/** Ids of forms are their hero's sign times this, and their star. */
const FORM = 100;

interface Line {
  /** By place, with the ids that they have in the tower. */
  readonly heroes: readonly number[];
  readonly skills: ReadonlyMap<number, readonly number[]>;
  /** Their battle array. */
  readonly array: number;
}

/** The heroes of the overlord tower fight for the crown of each week. */
export default sample((player) => {
  const tower = towerOf(player);
  const prizes = player.table('mydb_bazhezhitajiangli_tbl_utf8');
  /** Those that players have set for it. */
  const lines = player.everywhere.shared('truga lines', () => new Map<Player, Line>());
  const robots = player.everywhere.shared('truga robots', () =>
    player.table('mydb_bazhezhitajiqiren_tbl').map((row, i) => {
      const name = `s${serverOfClimber(i)}.${row['名字_utf8|s']}`;
      const level = row['等级|d'];
      const power = row['战斗力|d'];
      return robotOf({ id: -row['索引|d'], name, level, power, team: row['阵容|s'] });
    }),
  );

  const arrayOf = (type: number): number => (activeArraysOf(player).has(type) ? type : 0);
  const heroOf = (who: Player, onlyid = 0) => tower.runs.get(who)?.heroes.get(onlyid);
  /** As long as none is set, or its heroes are gone, those who climb the tower fight here, too. */
  const lineOf = (who: Player): Line => {
    const set = lines.get(who);
    if (set?.heroes.every((id) => heroOf(who, id))) return set;
    const line = tower.runs.get(who)?.line() ?? [];
    const skills = new Map(line.map((hero) => [hero.onlyid, hero.skills]));
    return { heroes: line.map(({ onlyid }) => onlyid), skills, array: 0 };
  };
  const fightersOf = (who: Player): Person['fighters'] => {
    const { heroes, skills } = lineOf(who);
    return heroes.flatMap((id, place) => {
      const hero = heroOf(who, id);
      return hero ? tower.runs.get(who)!.fighterOf(hero, place, skills.get(id) ?? []) : [];
    });
  };
  const asFighter = (who: Person): Person => {
    if (!isPlayer(who)) return who;
    const { id, level, look, name } = who;
    const array = { type: lineOf(who).array, level: who.arrayLevel };
    return { id, level, look, name, power: 0, array, fighters: fightersOf(who) };
  };
  const strengthOf = (who: Person): number =>
    isPlayer(who) ? Math.round(player.strengthOf(asFighter(who))) : who.power;

  /** The contest of this week, or the one before. */
  const latest = () => {
    const { begin, number } = tower.season();
    const begun = CONTESTS.filter((after) => player.now >= begin + after).length;
    const week = begun || CONTESTS.length;
    const season = begun ? number : number - 1;
    const start = begun ? begin : begin - SEASON;
    return { number: season * CONTESTS.length + week - 1, begin: start + CONTESTS[week - 1] };
  };
  /** Seconds until the next contest begins, in this season or the one after it. */
  const untilNext = (): number => {
    const { begin } = tower.season();
    const all = [...CONTESTS, SEASON + CONTESTS[0]];
    return Math.min(...all.map((after) => begin + after - player.now).filter((left) => left > 0));
  };
  /** The first week's rewards, or the second's. */
  const gradeOf = (number: number): number => (number % CONTESTS.length) + 1;

  const cup: Cup = Cup.of(player, 'truga', {
    isBetweenServers: true,
    stages: STAGES,
    periods: PERIODS,
    plays: PLAYS,
    latest,
    every: CONTESTS[1] - CONTESTS[0],
    strengthOf,
    entrants: () => {
      const season = Math.floor(cup.number / CONTESTS.length);
      const climbs = (who: Player): boolean =>
        tower.runs.get(who)?.season() === season && fightersOf(who).length === TEAM;
      const people = [...player.everywhere.players.filter(climbs), ...robots];
      const powers = new Map(people.map((who) => [who, strengthOf(who)]));
      return people.sort((a, b) => powers.get(b)! - powers.get(a)!);
    },
    most: MOST,
    fight: (by, against) =>
      player.battle({ insid: contestField(ACT), by: asFighter(by), against: asFighter(against), isPublic: true }),
    ended: (who, place) => {
      const rows = prizes.filter((row) => row['类型|d'] === gradeOf(cup.number));
      const prize = prizeAt(rows, place) ?? rows.at(-1);
      postOf(player).send(who, {
        title: '冠军赛奖励',
        text: `塔里的英雄替你打完了这一届，你排在第${place}名。`,
        items: prize?.['奖励内容|s'].replaceAll(',', '_').replaceAll(';', '|'),
      });
    },
  });
  tower.settle = () => cup.turn();
  const desk = new CupDesk(player, cup, {
    barrage: BARRAGE,
    points: POINTS,
    robotId: ({ id }) => -Number(id),
    standOf: (who) => {
      const { array, fighters } = asFighter(who);
      return { power: strengthOf(who), array: array?.type ?? 0, fighters };
    },
  });
  let told = '';
  let toldLine = '';

  const tellMain = (): void => {
    const { main } = desk;
    player.send('31.185', cup.now ? main : { ...main, timeval: untilNext() });
  };
  const lineNow = () => {
    const { array: zhenfatype, heroes, skills } = lineOf(player);
    const cards = heroes.flatMap((id) => heroOf(player, id) ?? []);
    const skillsOf = (card: (typeof cards)[number]) =>
      tower.runs.get(player)!.skillsOf(card, skills.get(card.onlyid) ?? []);
    return {
      team: { infos: cards.map((card) => ({ card: { ...card } })), zhenfatype },
      skills: cards.map((card) => ({ skillid: [...skillsOf(card)] })),
    };
  };
  const tellLine = (): void => {
    const line = lineNow();
    toldLine = JSON.stringify(line);
    player.send('31.201', line.team);
    player.send('31.202', { skills: line.skills });
  };
  const follow = (): void => {
    cup.turn();
    const { now, number } = cup;
    const isNear = !now && untilNext() <= NEAR;
    const state = now ? `${number} ${now.round} ${now.period} ${cup.seen}` : `${number} ${isNear}`;
    if (state === told) return;
    const hasBegun = now?.round === 0 && now.period === 0;
    const grade = gradeOf(isNear ? number + 1 : number);
    if (told && (hasBegun || isNear)) player.send('31.196', { _info: cupNotice(hasBegun), _Round: grade });
    told = state;
    tellMain();
  };
  /** Line-ups change while all prepare. */
  const mayChange = (): boolean => desk.main.roundstage === PREPARATION;

  const answers: Readonly<Record<number, (one: number, two: number) => void>> = {
    [TrugaAsk.MAIN]: tellMain,
    [TrugaAsk.REPORTS]: () => player.send('31.186', { ullOnlyId: player.id, infos: desk.reports }),
    [TrugaAsk.GUESSES]: () => player.send('31.192', { ullOnlyId: player.id, logs: desk.guesses }),
    [TrugaAsk.RANK]: () => player.send('31.194', { ullOnlyId: player.id, rankInfos: desk.ranking }),
    [TrugaAsk.TOP]: () => player.send('31.189', desk.tops),
    [TrugaAsk.GROUP]: (group, stage) => player.send('31.187', desk.group(stage, group)),
    [TrugaAsk.OWN]: () => tellCell(),
    [TrugaAsk.CELL]: (id) => tellCell(id),
    [TrugaAsk.GUESS]: () => tellGuess(),
  };
  const tellCell = (id?: number): void => {
    const cell = desk.cell(id);
    if (cell) player.send('31.190', cell);
  };
  const tellGuess = (): void => {
    const { guess } = desk;
    if (guess) player.send('31.191', guess);
    else player.result('31.188', NO_GUESS);
  };

  return {
    login: () => {
      told = '';
      follow();
      tellLine();
    },
    newDay: () => {
      desk.newDay();
      tellLine();
    },
    passes: () => {
      follow();
      // Its heroes rise, go, or are others in the tower now.
      if (JSON.stringify(lineNow()) !== toldLine) tellLine();
    },
    '31.188': ({ nParm1, nParm2, nType }) => answers[nType]?.(nParm1, nParm2),
    '31.193': ({ battleTmpId, side }) => {
      const { now } = cup;
      const shown = now && cup.shownMatch(now.round);
      const refusal = shown && cup.idOf(shown) === battleTmpId ? cup.bet(player, side) : BetRefusal.CLOSED;
      if (refusal) player.result('31.193', refusal);
      else tellGuess();
    },
    '31.201': ({ infos, zhenfatype }) => {
      if (!mayChange()) {
        player.result('31.201', TOO_LATE);
        return;
      }
      const cards = infos.flatMap(({ card }) => heroOf(player, card?.onlyid) ?? []);
      const kinds = new Set(cards.map(({ baseid }) => Math.floor(baseid / FORM)));
      if (cards.length !== TEAM || kinds.size !== TEAM) return;
      lines.set(player, {
        heroes: cards.map(({ onlyid }) => onlyid),
        skills: lineOf(player).skills,
        array: arrayOf(zhenfatype),
      });
      tellLine();
    },
    '31.202': ({ skills }) => {
      const { array, heroes } = lineOf(player);
      if (!mayChange()) player.result('31.202', TOO_LATE);
      if (heroes.length !== TEAM || !mayChange()) return;
      lines.set(player, { heroes, array, skills: new Map(heroes.map((id, i) => [id, skills[i]?.skillid ?? []])) });
      tellLine();
    },
  };
});
