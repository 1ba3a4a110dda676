import type { Answer } from '#game';
import type { Person, Player } from '#sample';
import {
  Contest,
  contestField,
  countDuel,
  isPlayer,
  named,
  nameFor,
  plain,
  playerWith,
  postOf,
  relationsOf,
  robotOf,
  sample,
  simpleInfo,
  viewOf,
} from '#sample';
import { MapActType } from '../Others/MapActType';
import { AwayFights } from './AwayFights';
import { powerOf, shownOf, sideOf } from './lineUps';
import { Teams } from './Teams';
import { LINE_UP, MOST_FIGHTS, ORDER_TIME, Phase, RECOVERY, ROBOT, TeamQuery } from './teamRules';

const FUNCTION = 105;
const ACT = MapActType.TEAMARENA;
const HOUR = 3600;
/** The hour of a day at which teams form. */
const FORM = 0;
/** The hour at which they begin to fight. */
const FIGHT = 8;
/** The hour at which they begin to rest. */
const REST = 22;
/** Who stand on each side; what a team lacks, robots bring along. */
const SIZE = 3;
const LISTED = 8;
/** Up to this share of a player's power a robot is good company. */
const KEEPS_UP = 0.85;
/** Codes of "31.140". */
const Refusal = { CLOSED: 1, BUSY: 2, NOBODY: 3, TIRED: 4, NO_BOX: 5, ASKED: 6, GONE: 7, EXPIRED: 12 } as const;

type Member = NonNullable<Answer<'31.141'>['myInfo']>;
type Detail = NonNullable<Answer<'31.145'>['infos']>[number];

interface Match {
  readonly id: number;
  readonly foes: readonly Person[];
  mine: readonly Person[];
  readonly end: number;
}
interface Report {
  readonly id: number;
  readonly record: NonNullable<Answer<'31.144'>['infos']>[number];
  readonly details: readonly Detail[];
}

/** Codes of "31.140" for whom a companion has taken along. */
const Taken = { WON: 8, LOST: 9 } as const;
/** Those for what others have done to the player's team. */
const Team = { PARTED: 10, JOINED: 11 } as const;

/** Teams of two, with a robot beside them, meet others by day. */
export default sample((player) => {
  const rows = player.table('mydb_zuduijiqiren_tbl_utf8');
  const robots = rows.map((row) =>
    robotOf({
      id: row['机器人id|d'],
      name: row['名字_su8|s'],
      level: row['等级|d'],
      power: row['阵容战力|d'],
      team: row['阵容|s'],
    }),
  );
  const pointsOf = (id: Person['id']) => rows.find((row) => row['机器人id|d'] === Number(id))?.['积分|d'] ?? 0;
  const contest = Contest.of<Report>(player, 'team', {
    isBetweenServers: true,
    robots,
    isStill: true,
    begin: (_, { id }) => pointsOf(id),
  });
  const teams = Teams.of(player);
  const tiers = player.table('mydb_zuduiduanwei_tbl');
  const boxes = player.table('mydb_zuduicishujiangli_tbl');
  const rewards = player.table('mydb_zuduipaihangjl_tbl_utf8');
  const own = { season: contest.season.number, playTimes: 0, playLog: 0, fights: MOST_FIGHTS, since: player.now };
  const away = new AwayFights(player);
  let match: Match | null = null;
  let matches = 0;

  const needed = player.row('mydb_FunctionOpen_tbl', FUNCTION)!['开启等级|d'];
  /** Only those can answer who have found the way here. */
  const others = () => {
    const rank = ({ id, isOnline }: Player): number => 2 * Number(isFriend(id)) + Number(isOnline);
    const able = player.everywhere.players.filter((each) => each !== player && each.level >= needed);
    // Friends come first, then who is there.
    return able.sort((a, b) => rank(b) - rank(a));
  };
  /** Who has no company yet, and may be the player's. */
  const free = () => others().filter((each) => !teams.mateOf(each) && !relationsOf(player).avoid(player, each));
  const isFriend = (id: Player['id']): boolean => relationsOf(player).areFriends(player, id);

  const mate = (): Person | undefined => teams.mateOf(player);
  const invited = (): readonly Player[] => teams.hostsOf(player);

  /** The phase follows from the hour. */
  const phase = () => {
    const midnight = player.beginOf(player.today);
    const hour = (player.now - midnight) / HOUR;
    const [rType, until] =
      hour >= REST ? [Phase.REST, 24] : hour >= FIGHT ? [Phase.FIGHT, REST] : [Phase.FORM, FORM + FIGHT];
    return { rType, lSec: midnight + until * HOUR - player.now };
  };
  const recover = () => {
    const gained = Math.floor((player.now - own.since) / RECOVERY);
    own.fights = Math.min(MOST_FIGHTS, own.fights + gained);
    own.since = own.fights === MOST_FIGHTS ? player.now : own.since + gained * RECOVERY;
  };
  const memberOf = (person: Person, hide = false): Member => {
    const { bodyId = 0, headId = 0 } = isPlayer(person) ? simpleInfo(person) : {};
    return {
      onlyId: person.id,
      svrPlantId: isPlayer(person) ? 1 : ROBOT,
      szName: person.name,
      lev: person.level,
      hide,
      headId: headId || bodyId,
      headFrameId: person.frame,
      playVal: contest.find(person.id)?.points ?? 0,
      scoreVal: powerOf(person),
      rank: contest.placeOf(person),
      power: teams.isLeader(person),
    };
  };
  const tell = () => {
    recover();
    const other = mate();
    player.send('31.141', {
      ...phase(),
      limitVal: own.fights,
      playTimes: own.playTimes,
      playLog: own.playLog,
      downSec: own.fights < MOST_FIGHTS ? own.since + RECOVERY - player.now : 0,
      invs: invited().length,
      myInfo: memberOf(player),
      otherInfo: other && memberOf(other),
    });
  };
  const settle = () => {
    if (contest.season.number === own.season) return;
    postOf(player).sendUnclaimed(player, '组队论剑宝箱', giftsOf(dueBoxes()));
    Object.assign(own, { season: contest.season.number, playTimes: 0, playLog: 0 });
    const place = contest.takeDue(player);
    const items = rewards.find((row) => place > 0 && row['排名|d'] >= place)?.['奖励|s'];
    const text = `这一季你停在第${place}名。新一季开始了，同伴还在。`;
    if (items) postOf(player).send(player, { title: '组队论剑赛季奖励', text, items });
  };

  /** A match has ended: gives what the player's points have changed by. */
  const score = (win: boolean, isSafe = false): number => {
    const entry = contest.join(player);
    const tier = tiers.findLast((row) => entry.points >= row['段位积分|d']) ?? tiers[0];
    const before = entry.points;
    if (win) entry.points += tier['胜利增加积分|d'];
    else if (!isSafe) entry.points = Math.max(0, before - tier['失败减少积分|d']);
    own.playTimes++;
    countDuel(player, win);
    return entry.points - before;
  };

  teams.desks.set(`${player.id}`, {
    tell: () => {
      tell();
      tellInvited();
    },
    // Who wasn't asked loses nothing.
    fought: (win, by) => {
      settle();
      const points = score(win, true);
      if (player.isOnline) {
        player.result('31.140', win ? Taken.WON : Taken.LOST);
        tell();
        return;
      }
      away.add(win, points, by);
    },
  });

  // --- Teams
  const join = (leader: Person, other: Person) => {
    teams.join(leader, other);
    for (const each of [leader, other]) if (each !== player) teams.renew(each.id);
    tellInvited();
    // Whom they have asked before needn't answer any more.
    for (const id of teams.askedBy(leader, other)) teams.renew(id);
  };
  const part = () => {
    const other = teams.part(player);
    if (!other || !isPlayer(other)) return;
    teams.renew(other.id);
    if (other.isOnline) other.result('31.140', Team.PARTED);
    else
      postOf(player).send(other, {
        title: '组队论剑的队伍散了',
        text: `${plain(nameFor(other, player))}与你不再同队。积分和场次都还在，再找一位同伴就能登台。`,
      });
  };
  /** Who still asks for the player: the sign on the main screen follows from it. */
  const tellInvited = () => player.send('31.156', { inv: 1, invites: invited().map((each) => memberOf(each)) });
  /** Whom the search has asked today: who refused isn't asked again. */
  const sought = new Set<Player>();
  const seek = (): number => {
    if (mate()) return Refusal.BUSY;
    // Nobody waits for somebody who doesn't answer: the next time a robot comes.
    const isAsked = teams.askedBy(player).length > 0;
    const waiting = free().find((each) => each.isOnline && !sought.has(each));
    if (waiting && !isAsked) {
      sought.add(waiting);
      return invite(waiting.id);
    }
    join(player, near()[0]);
    return 0;
  };
  const near = (power = player.power): Person[] =>
    [...robots].sort((a, b) => Math.abs(a.power - power) - Math.abs(b.power - power));
  /** Robots don't grow: one whom the player has left behind lets somebody else stand there. */
  const renewRobot = () => {
    const other = mate();
    const [next] = near();
    if (!other || isPlayer(other) || other.power >= KEEPS_UP * player.power || next.power <= other.power) return;
    join(player, next);
    const text = `${plain(other.name)}说自己跟不上你了，请${plain(next.name)}来替。积分和场次都还在。`;
    postOf(player).send(player, { title: '组队论剑换了同伴', text });
  };
  const invite = (id: Player['id']): number => {
    if (mate()) return Refusal.BUSY;
    const robot = robots.find((each) => `${each.id}` === `${id}`);
    const other = others().find((each) => `${each.id}` === `${id}`);
    if (robot) join(player, robot);
    if (robot) return 0;
    if (!other) return Refusal.NOBODY;
    if (teams.mateOf(other)) return Refusal.BUSY;
    teams.ask(player, other);
    teams.renew(id);
    return Refusal.ASKED;
  };
  const answer = (id: Player['id'], accepts: boolean): number => {
    const host = invited().find((each) => `${each.id}` === `${id}`);
    if (host) teams.answered(player, host);
    tellInvited();
    // Who asks no longer needs no answer, and a second yes changes nothing.
    if (!accepts || `${mate()?.id}` === `${id}`) return 0;
    const late = playerWith(player, id);
    if (mate() || (late && teams.mateOf(late))) return Refusal.BUSY;
    if (!host) return Refusal.NOBODY;
    join(host, player);
    host.result('31.140', Team.JOINED);
    return 0;
  };
  const tellHall = (found?: readonly Person[]) => {
    const recos = found ?? [...free(), ...near()].slice(0, LISTED);
    player.send('31.146', {
      recos: recos.map((each) => memberOf(each)),
      invites: invited().map((each) => memberOf(each)),
    });
  };

  // --- Matches
  const entryOf = (person: Person, hide = false) =>
    isPlayer(person) ? { hide, info: sideOf(person) } : { hide, robot: true, mixonlyid: person.id };
  const tellOrder = () => {
    if (!match) return;
    player.send('31.148', {
      onlyId: player.id,
      teamId: match.id,
      secval: Math.max(1, match.end - player.now),
      leftInfos: match.mine.map((each) => entryOf(each)),
      // The last one stays covered.
      rightInfos: match.foes.map((each, i) => entryOf(each, i === SIZE - 1)),
    });
  };
  const meet = (): number => {
    recover();
    if (phase().rType !== Phase.FIGHT) return Refusal.CLOSED;
    if (own.fights <= 0) return Refusal.TIRED;
    // After a reload it goes on.
    if (match && match.end > player.now) return tellMatch(match);
    const team = [player, mate()].filter((each) => !!each);
    const foes = contest
      .rivalsOf(player, 2 * SIZE)
      .map(({ person }) => person)
      .filter((each) => !team.includes(each))
      .slice(0, SIZE);
    // Beside somebody who is new they are as strong as those they meet.
    const strength = Math.max(player.power, ...foes.map(({ power }) => power));
    const helpers = near(strength).filter((each) => !team.includes(each) && !foes.includes(each));
    const mine = [...team, ...helpers].slice(0, SIZE);
    match = { id: ++matches, mine, foes, end: player.now + ORDER_TIME };
    return tellMatch(match);
  };
  const tellMatch = ({ foes, mine }: Match): number => {
    player.send('31.147', {
      leftInfos: mine.map((each) => memberOf(each)),
      rightInfos: foes.map((each, i) => memberOf(each, i === SIZE - 1)),
    });
    tellOrder();
    return 0;
  };
  const fight = (): number => {
    if (!match) return Refusal.GONE;
    const { foes, mine } = match;
    match = null;
    recover();
    own.fights--;
    const fights = mine.map((by, i) => {
      const battle = player.battle({
        insid: contestField(ACT),
        team: LINE_UP,
        against: foes[i],
        theirTeam: LINE_UP,
        ...(by !== player && { by }),
      });
      return { ...battle, fightId: player.lastFights[0].id };
    });
    const win = 2 * fights.filter((each) => each.win).length > fights.length;
    score(win);
    const headOf = (person: Person, bWin: boolean) => {
      const { headFrameId, headId, lev, onlyId } = memberOf(person);
      return { headFrameId, headId, lev, onlyId, bWin };
    };
    const players = [...mine.map((each) => headOf(each, win)), ...foes.map((each) => headOf(each, !win))];
    const details = fights.map((each, i) => ({
      doTime: player.now,
      roundVal: i + 1,
      winSide: each.win ? 0 : 1,
      fightId: each.fightId,
      leftInfo: sideOf(mine[i]),
      rightInfo: sideOf(foes[i]),
      formationdetail: { left: shownOf(mine[i]), right: shownOf(foes[i]) },
    }));
    const [{ fightId: id }] = fights;
    // A companion has stood there, too.
    contest.note({ id, record: { doTime: player.now, players, recordId: id }, details }, ...mine.filter(isPlayer));
    for (const each of mine) if (each !== player) teams.desks.get(`${each.id}`)?.fought(win, player);
    tell();
    player.send('31.150', {
      infos: fights.map(({ record }, i) => ({ result: record, bEnd: i === fights.length - 1 })),
    });
    return 0;
  };
  const dueBoxes = () => boxes.filter((row) => own.playTimes >= row['次数|d'] && !((own.playLog >> row['编号|d']) & 1));
  const giftsOf = (due: typeof boxes): string => due.map((row) => row['奖励|s']).join('|');
  const claim = (): number => {
    const due = dueBoxes();
    if (!due.length) return Refusal.NO_BOX;
    for (const row of due) own.playLog |= 1 << row['编号|d'];
    player.send('28.43', { infos: player.gain(giftsOf(due)) });
    return 0;
  };
  const tellRanks = () => {
    const best = contest.list.slice(0, 50).map(({ person }) => person);
    const bodyid = best.slice(0, 3).map((person) => {
      if (isPlayer(person)) return person.body;
      return rows.find((each) => each['机器人id|d'] === Number(person.id))?.['形象id|d'] ?? 0;
    });
    player.send('31.143', { rankInfo: best.map((each) => memberOf(each)) });
    player.send('31.142', { rankInfo: best.slice(0, 3).map((each) => memberOf(each)), bodyid });
  };

  return {
    opensWith: FUNCTION,
    login: () => away.tell(),
    newDay: () => {
      sought.clear();
      settle();
      renewRobot();
    },
    ends: () => {
      part();
      teams.forget(player);
    },
    passes: () => {
      settle();
      // The client asks for the fight when the time is up; a page that was closed doesn't.
      if (match && player.now > match.end + ORDER_TIME) match = null;
    },
    '31.140': ({ eType, parm1 }) => {
      const report = contest.recordsOf(player).find(({ id }) => `${id}` === `${parm1}`);
      const answers: Readonly<{ [type: number]: () => unknown }> = {
        // Whoever was asked while they were away sees it as they come, and no sign of those who have found somebody else.
        [TeamQuery.UI]: tellInvited,
        [TeamQuery.HALL]: () => tellHall(),
        [TeamQuery.RECORDS]: () =>
          player.send('31.144', { infos: contest.recordsOf(player).map(({ record }) => record) }),
        [TeamQuery.RANKS]: tellRanks,
        [TeamQuery.SEEK]: seek,
        [TeamQuery.ACCEPT]: () => answer(parm1, true),
        [TeamQuery.REFUSE]: () => answer(parm1, false),
        [TeamQuery.DETAIL]: () => (report ? player.send('31.145', { infos: [...report.details] }) : Refusal.EXPIRED),
        [TeamQuery.INVITE]: () => invite(parm1),
        [TeamQuery.MATCH]: meet,
        [TeamQuery.FIGHT]: fight,
        [TeamQuery.LEAVE]: part,
        [TeamQuery.DISMISS]: () => (teams.isLeader(player) ? part() : Refusal.BUSY),
        [TeamQuery.CLAIM]: claim,
        [TeamQuery.VIEW]: () => {
          const person = playerWith(player, parm1);
          if (!person) return Refusal.NOBODY;
          player.send('31.207', { onlyId: person.id, display: viewOf(person) });
        },
      };
      const code = Number(answers[eType]?.() ?? 0);
      if (code) player.result('31.140', code);
      const changes: readonly number[] = [0, 4, 5, 6, 8, 13, 14, 17];
      if (changes.includes(eType)) tell();
    },
    '31.149': ({ leftInfos, teamId }) => {
      if (!match || match.id !== teamId) return;
      const { mine } = match;
      // Each stands there once.
      if (`${leftInfos.toSorted()}` === `${[...mine.keys()]}`) match.mine = leftInfos.map((at) => mine[at]);
      tellOrder();
    },
    '31.157': ({ szName }) => {
      const all = [...others(), ...robots];
      tellHall(named(player, all, szName).slice(0, LISTED));
    },
  };
});
