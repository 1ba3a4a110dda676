import type { Answer } from '#game';
import type { Person, Player } from '#sample';
import {
  contestField,
  isPlayer,
  lookOf,
  opensAt,
  payBet,
  postOf,
  prizeAt,
  robotOf,
  sample,
  seasonOf,
  shownHero,
  standOf,
  storedFight,
  warGodOf,
} from '#sample';
import type { GodFight, Section } from './GodField';
import { GodField, leftWon } from './GodField';
import {
  ACT,
  BEGINS,
  BETTING,
  DAYS,
  godTime,
  LINE_UP,
  MOST_BET,
  MOST_FIGHTS,
  ODDS,
  ROUND,
  Stage,
  SubPeriod,
  WHOLE,
} from './tournamentRules';

const FUNCTION = 87;
const BET_COIN = 701125;
const GAMES = 3;
const PLACES = [0, 1, 2, 3, 4, 5];
/** How much more often the stronger one wins where nobody watches. */
const SURE = 4;
/** Ids that each season has for its fights. */
const SEASON_IDS = 100_000;
/** Ids that each field has of them. */
const FIELD_IDS = 10_000;
const Refusal = {
  EC_NOBETCOIN: 1,
  EC_MAXLIMIT: 2,
  EC_WRONGPERIOD: 3,
  EC_NOFIGHT: 4,
  EC_ETC: 5,
  EC_BET: 6,
  EC_MAXFIGHTS: 7,
  EC_OWN: 8,
} as const;

/** The title of the first group's supreme. */
const FIRST_TITLE = 67932184;
const SUPREME = '最后一战也是你赢的，武神的称号归你了。';

const bytes = new TextEncoder();

type Info = NonNullable<NonNullable<Answer<'31.112'>['fightinfos']>[number]>;
type Shown = NonNullable<NonNullable<Answer<'31.111'>['formationdetail']>[number]>;

/** What a sorted list has at a place that can lie between two. */
function between(list: readonly number[], place: number): number {
  const at = Math.floor(place);
  const next = list[at + 1] ?? list[at];
  return Math.round(list[at] + (next - list[at]) * (place - at));
}

interface Bet {
  readonly player: Player;
  readonly fight: GodFight;
  readonly field: number;
  readonly amount: number;
  readonly side: number;
  isPaid: boolean;
}
interface Season {
  number: number;
  /** Who comes before the selection begins takes part, too: until then its fields may still change. */
  isDrawn: boolean;
  fields: readonly GodField[];
  bets: readonly Bet[];
  isOver: boolean;
  /** Those who fought in its selection know whether they are through. */
  isSelected: boolean;
  /** Line-ups as they were, by the record of a fight. */
  readonly shown: Map<number, Shown>;
}

/** The war god's tournament: three battlefield groups, each from a selection to the one who is supreme. */
export default sample((player) => {
  const groups = player.table('mydb_wushentanfenzu_tbl');
  const stages = player.table('mydb_wushentansaicheng_tbl').map((row) => row['轮数|d']);
  const prizes = player.table('mydb_wushentanjiangli_tbl_utf8');
  const needed = player.row('mydb_FunctionOpen_tbl', FUNCTION)!['开启等级|d'];
  const begins = BEGINS.map((id) => player.setting(id));
  const madeAt = player.everywhere.shared('god tournament made', () => player.now);

  const seasonNow = () => seasonOf(player, DAYS);
  const timeNow = () => godTime(player.now - seasonNow().begin, begins, stages, player.setting(BETTING));
  const levelsOf = (type: number): number[] =>
    groups
      .find((row) => row['分组类型|d'] === type)!
      ['等级区间|s'].split('_')
      .map(Number);
  const fieldOf = ({ level }: Person): number => {
    const type = groups.findIndex((row) => level >= Number(row['等级区间|s'].split('_')[0]));
    return groups[type < 0 ? groups.length - 1 : type]['分组类型|d'];
  };
  /** Those of the ladder and of the tower. There heroes are stronger than at home: here all are as strong as on the ladder. */
  const robots = player.known('god robots', () => {
    const ladder = player.table('mydb_duanweijiqiren_tbl_utf8').map((row) => ({
      name: row['名字|s'],
      level: row['等级|d'],
      power: row['阵容1战力|d'],
      team: row['阵容1|s'],
    }));
    const tower = player.table('mydb_bazhezhitajiqiren_tbl').map((row) => ({
      name: row['名字_utf8|s'],
      level: row['等级|d'],
      power: row['战斗力|d'],
      team: row['阵容|s'],
    }));
    const powers = ladder.map(({ power }) => power).sort((a, b) => b - a);
    const all = [...ladder, ...tower]
      .sort((a, b) => b.power - a.power)
      .map((robot, i, { length }) => ({ ...robot, power: between(powers, (i / length) * powers.length) }));
    const size = Math.floor(all.length / groups.length);
    return groups.map((_, type) => {
      const [least, most] = levelsOf(type);
      return all.slice(type * size, (type + 1) * size).map((robot, i) => {
        const level = Math.min(most, Math.max(least, robot.level));
        return robotOf({ ...robot, level, id: -(type * size + i + 1) });
      });
    });
  });

  const season = player.everywhere.shared(
    'god season',
    (): Season => ({
      number: -1,
      isDrawn: false,
      fields: [],
      bets: [],
      isOver: true,
      isSelected: true,
      shown: new Map(),
    }),
  );

  // --- Fights
  const shownOf = (person: Person): Shown['left'] => {
    const team = isPlayer(person) ? person.teams[LINE_UP] : null;
    const own = team?.infos.length ? team.infos : isPlayer(person) ? person.teams[0].infos : [];
    return PLACES.map((place) => shownHero(person, own.find(({ postype }) => postype === place)?.cardonlyid));
  };
  const battle = ({ left: by, right: against }: GodFight): Section => {
    const { id, win } = player.battle({
      insid: contestField(ACT),
      by,
      against,
      team: LINE_UP,
      theirTeam: LINE_UP,
      isPublic: true,
    });
    season.shown.set(id, {
      fightId: id,
      left: shownOf(by),
      right: shownOf(against),
      rightRobotId: isPlayer(against) ? 0 : 1,
    });
    return { leftWins: win, record: id };
  };
  /** What nobody watches is left to chance. */
  const decide = (fight: GodFight, isPast: boolean): Section[] => {
    const { left, period, right } = fight;
    const isWatched =
      !isPast &&
      (isPlayer(left) || isPlayer(right) || period >= Stage.FINALS || season.bets.some((bet) => bet.fight === fight));
    const chance = 1 / (1 + (right.power / left.power) ** SURE);
    const sections: Section[] = [];
    const won = (leftWins: boolean): number => sections.filter((section) => section.leftWins === leftWins).length;
    while (sections.length < GAMES && won(true) < 2 && won(false) < 2)
      sections.push(isWatched ? battle(fight) : { leftWins: Math.random() < chance, record: 0 });
    return sections;
  };

  const begin = (): void => {
    const { begin: start, number } = seasonNow();
    const isPast = madeAt > start + begins[0];
    // Nobody who comes after its last fight takes part.
    const over = start + begins.at(-1)! + stages.at(-1)! * ROUND;
    const isOpen = opensAt(player, FUNCTION) <= player.now;
    season.number = number;
    season.isDrawn = timeNow().drawn > 0;
    season.bets = [];
    // What was over before anybody was here has no prizes.
    season.isOver = godTime(madeAt - start, begins, stages, 0).period === Stage.OVER;
    season.isSelected = isPast;
    season.shown.clear();
    season.fields = robots.map((others, type) => {
      const players = player.everywhere.players.filter(
        (each) => isOpen && each.level >= needed && each.created < over && fieldOf(each) === type,
      );
      const people = [...players, ...others].sort((a, b) => b.power - a.power);
      // Nobody may be left without an opponent.
      if (people.length % 2)
        people.splice(
          people.findLastIndex((each) => !isPlayer(each)),
          1,
        );
      const first = number * SEASON_IDS + type * FIELD_IDS;
      const field: GodField = new GodField(people, stages, first, (fight) =>
        decide(fight, isPast && field.fought < past),
      );
      const past = isPast ? godTime(madeAt - start, begins, stages, 0).fought : 0;
      return field;
    });
  };

  /** Those whose fights nobody watches any more. */
  const pay = (isFighting: boolean): void => {
    for (const bet of season.bets) {
      const { amount, field, fight, player: who, side } = bet;
      const isOn = isFighting && season.fields[field].rounds.at(-1)?.includes(fight);
      if (bet.isPaid || !fight.sections.length || isOn) continue;
      bet.isPaid = true;
      if (leftWon(fight) === (side === 0))
        payBet(
          who,
          side === 0 ? fight.left : fight.right,
          `${BET_COIN}_${Math.floor((amount * player.setting(ODDS)) / WHOLE)}`,
        );
    }
  };
  /** Once the groups are drawn. */
  const tellSelected = (): void => {
    const [rounds] = stages;
    if (season.isSelected || season.fields.some((field) => field.rounds.length <= rounds)) return;
    season.isSelected = true;
    for (const field of season.fields)
      for (const who of player.everywhere.players) {
        const own = field.rounds.slice(0, rounds).flatMap((_, round) => field.matchOf(who, round) ?? []);
        if (!own.length) continue;
        const wins = own.filter((fight) => leftWon(fight) === (fight.left === who)).length;
        const next = field.matchOf(who, rounds)
          ? '小组赛已经排好对手，开打前还能换阵容。'
          : '这一届到此为止，台下还能竞猜。';
        postOf(player).send(who, { title: '武神会选拔', text: `选拔赛打完，你胜了${wins}场。${next}` });
      }
  };
  const reward = (): void => {
    season.isOver = true;
    const supremes = season.fields.map((field) => field.supreme);
    // Robots don't climb to the altar, and each server has its own: of two from there, the one of the better group does.
    const climbers = supremes.filter((who): who is Player => !!who && isPlayer(who));
    for (const who of player.everywhere.players)
      warGodOf(who).supreme = climbers.find(({ players }) => players.includes(who)) ?? null;
    for (const [type, who] of supremes.entries()) if (who && isPlayer(who)) who.did(`title${FIRST_TITLE + type}`);
    for (const [type, field] of season.fields.entries())
      for (const who of player.everywhere.players) {
        const reached = field.placeOf(who);
        const rows = prizes.filter((row) => row['战场类型|d'] === type && row['分组类型|d'] === reached?.list);
        const prize = reached && prizeAt(rows, reached.place);
        if (prize)
          postOf(player).send(who, {
            title: '武神会奖励',
            text: `本届武神会落幕，你的名次是${prize['奖励描述|s']}。${who === supremes[type] ? SUPREME : ''}`,
            items: prize['奖励内容|s'],
          });
      }
  };
  /** Whoever comes first brings it on for all. */
  const turn = (): void => {
    if (season.number !== seasonNow().number) {
      if (season.fields.length && !season.isOver) {
        const all = stages.reduce((sum, rounds) => sum + rounds, 0);
        for (const field of season.fields) field.turn(all, all);
        tellSelected();
        pay(false);
        reward();
      }
      begin();
    }
    const { drawn, fought, period, sub } = timeNow();
    if (drawn && !season.isDrawn) begin();
    for (const field of season.fields) field.turn(drawn, fought);
    tellSelected();
    pay(sub === SubPeriod.FIGHT);
    if (period === Stage.OVER && !season.isOver) reward();
  };

  // --- What the client hears
  const sideOf = (person: Person, fightside: number) => {
    const { array, fighters, power } = standOf(person, LINE_UP);
    const cardinfos = PLACES.map((place) => {
      const fighter = fighters.find(({ postype }) => postype === place);
      return { itemid: fighter?.cardid ?? 0, itemcount: fighter?.lev ?? 0 };
    });
    return {
      fightside,
      playeronlyid: person.id,
      csonlyid: person.id,
      playername: bytes.encode(person.name),
      cardinfos,
      headid: lookOf(player, person),
      headframeid: person.frame,
      level: person.level,
      zhenfatype: array,
      fightscore: power,
    };
  };
  const infoOf = (fight: GodFight, belongtype: number): Info => ({
    fightid: fight.id,
    belongtype,
    period: fight.period,
    roundindex: fight.round,
    belonggroup: fight.list,
    belongElimiGroup: fight.group,
    belongElimiFightPos: fight.pos,
    belongFinalFigthPos: fight.finalPos,
    sectioninfos: fight.sections.map(({ leftWins, record }, i) => ({
      sectionid: i + 1,
      winside: leftWins ? 0 : 1,
      fightrecord: storedFight(player, record) ? record : 0,
    })),
    playerinfos: [sideOf(fight.left, 0), sideOf(fight.right, 1)],
  });
  /** Where the player fights: who has risen meanwhile stays there until the season ends. */
  const own = (): number => {
    const joined = season.fields.findIndex((field) => field.matchOf(player, 0));
    return joined < 0 ? fieldOf(player) : joined;
  };
  const tellStage = (): void => {
    const { begin: seasonstarttime, number: seasonver } = seasonNow();
    const { period, round: roundindex, since, sub: subperiod } = timeNow();
    player.send('31.105', {
      seasonstarttime,
      seasonver,
      period,
      singlefieldinfo: groups.map((row) => ({
        belongtype: row['分组类型|d'],
        roundindex,
        subperiod,
        roundstarttime: roundindex ? seasonstarttime + since : 0,
      })),
    });
  };
  /** In the selection only the player's own fight. */
  const tellFights = (): void => {
    const { period, round: roundindex } = timeNow();
    const belongtype = own();
    const field = season.fields[belongtype];
    const isSelection = period <= Stage.SELECTION;
    const fights = isSelection ? [field.matchOf(player)].flatMap((fight) => fight ?? []) : (field.rounds.at(-1) ?? []);
    const versusInfos = fights.map((fight) => infoOf(fight, belongtype));
    player.send('31.107', { belongtype, period, roundindex, isinit: true, versusInfos });
  };
  const betInfoOf = ({ amount: betnum, fight, side: betside }: Bet) => ({
    fightid: fight.id,
    period: fight.period,
    round: fight.round,
    betnum,
    betside,
  });
  const tellBets = (): void => {
    const bets = season.bets.filter((bet) => bet.player === player);
    player.send('31.110', {
      betinfos: bets.map(betInfoOf),
      simpleinfos: bets.map(({ fight, isPaid }) => ({
        fightid: fight.id,
        winside: isPaid ? (leftWon(fight) ? 0 : 1) : 2,
        attackerheadid: lookOf(player, fight.left),
        attackerheadframeid: fight.left.frame,
        attackername: fight.left.name,
        enemyheadid: lookOf(player, fight.right),
        enemyheadframeid: fight.right.frame,
        enemyname: fight.right.name,
        // While it is fought nobody can look ahead.
        recordid: isPaid ? fight.sections.flatMap(({ record }) => (storedFight(player, record) ? record : [])) : [],
      })),
    });
  };
  let told = '';
  const follow = (): void => {
    turn();
    if (player.level < needed) return;
    const { period, round, sub } = timeNow();
    const state = `${season.number} ${period} ${round} ${sub}`;
    if (state === told) return;
    told = state;
    tellFights();
    tellBets();
    tellStage();
  };

  const bet = (id: number, amount: number, side: number): number => {
    const { period, sub } = timeNow();
    const field = season.fields.findIndex(({ fights }) => fights.some((fight) => fight.id === id));
    const fight = season.fields[field]?.rounds.at(-1)?.find((each) => each.id === id);
    const bets = season.bets.filter((each) => each.player === player && each.fight.sections.length === 0);
    if (player.level < needed) return Refusal.EC_ETC;
    if (field < 0) return Refusal.EC_NOFIGHT;
    if (!fight || sub !== SubPeriod.BET || period < Stage.GROUPS) return Refusal.EC_WRONGPERIOD;
    if (![0, 1].includes(side) || !Number.isInteger(amount) || amount < 1) return Refusal.EC_ETC;
    // Nobody gains from a defeat of their own.
    if (fight.left === player || fight.right === player) return Refusal.EC_OWN;
    if (bets.some((each) => each.fight === fight)) return Refusal.EC_BET;
    if (bets.length >= player.setting(MOST_FIGHTS)) return Refusal.EC_MAXFIGHTS;
    if (amount > player.setting(MOST_BET)) return Refusal.EC_MAXLIMIT;
    if (!player.pay(`${BET_COIN}_${amount}`, true)) return Refusal.EC_NOBETCOIN;
    season.bets = [...season.bets, { player, fight, field, amount, side, isPaid: false }];
    return 0;
  };

  return {
    login: () => {
      told = '';
      follow();
    },
    passes: follow,
    ends: () => {
      const god = warGodOf(player);
      if (god.supreme === player) god.supreme = null;
    },
    '31.108': ({ betnum, fightid, winside }) => {
      const errcode = bet(fightid, betnum, winside);
      const made = errcode ? null : season.bets.at(-1);
      player.send('31.108', { fightid, betnum, winside, errcode, newbetinfo: made && betInfoOf(made) });
    },
    '31.111': () => {
      const type = own();
      const field = season.fields[type];
      // Of the fight that is on only who meets is known.
      const open = timeNow().sub === SubPeriod.FIGHT ? field?.matchOf(player) : undefined;
      const told = (field?.fights ?? [])
        .filter(({ left, right }) => left === player || right === player)
        .map((fight) => (fight === open ? { ...fight, sections: [] } : fight));
      player.send('31.111', {
        playerOnlyId: player.id,
        fightinfos: told.toReversed().map((fight) => infoOf(fight, type)),
        formationdetail: told.flatMap(({ sections }) =>
          sections.flatMap(({ record }) => season.shown.get(record) ?? []),
        ),
      });
    },
    '31.112': ({ belongtype, period }) => {
      const fights = season.fields[belongtype]?.fights.filter((fight) => fight.period === period) ?? [];
      player.send('31.112', { belongtype, period, fightinfos: fights.map((fight) => infoOf(fight, belongtype)) });
    },
  };
});
