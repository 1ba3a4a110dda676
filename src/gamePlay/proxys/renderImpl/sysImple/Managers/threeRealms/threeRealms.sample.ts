import type { Answer } from '#game';
import type { Guild } from '#sample';
import { briefingOf, guildsOf, Position, sample, shownHeroes, storedFight } from '#sample';
import { medicineOf } from './races/raceRules';
import { SaiChengType } from './races/SaiChengType';
import { SectRaceStatus } from './races/SectRaceStatus';
import { asksForOption, returnsIn } from './seasons/seasonRules';
import { ThreeRealmsSeason } from './seasons/ThreeRealmsSeason';
import type { Battlefield, Report } from './war/Battlefield';
import { missedResults } from './war/Battlefield';
import { League } from './war/League';
import { giveOrder } from './war/orders';
import type { Member, Sect } from './war/Sect';
import { keepLines, linesOf } from './war/setTeams';
import type { Team } from './war/Team';
import { fortInfo } from './war/tellings';

/** Results, all told as those of "5.1". */
const Ret = {
  OVER: 6,
  NOT_YET: 7,
  OUT_OF_REACH: 8,
  NO_FORT: 11,
  NO_REVIVAL: 12,
  NO_LAMP: 13,
  BUSY: 14,
  WRONG_TEAMS: 15,
  TIRED: 17,
  NO_FOOD: 20,
  NOT_MASTER: 21,
  NO_SIGN_UP: 22,
  NO_HOME: 23,
  EXPIRED: 24,
} as const;
const REPORTS = 30;
const NO_MARK = 0;
const SEEDED = 0;
const IN = 1;
const OPEN = 2;
const SEEDS = 4;

/** Guilds fight for a map of forts, once or twice a week. */
export default sample((player) => {
  const guilds = guildsOf(player);
  const league = League.of(player);
  let told = '';

  const result = (code: number) => code && player.result('5.1', code);
  const standing = (): Answer<'5.1'> => {
    const guild = guilds.of(player);
    const { begin, number, practiceDay } = league.season;
    const { race, status } = league.standingFor(player, guild);
    return {
      status,
      raceID: race,
      seasonID: number,
      seasonFeatureID: league.feature,
      raceStartTime: player.beginOf(begin),
      buffOrder: [...league.favours],
      practiceDay,
    };
  };
  const tell = () => {
    const info = standing();
    told = JSON.stringify(info);
    player.send('5.1', info);
  };

  type Act = (field: Battlefield, sect: Sect, member: Member | undefined) => void;
  /** The battlefield of the player's guild, and what they are in it; a result when there is none. */
  const inRace = (act: Act) => {
    league.turn();
    inField(league.fieldFor(player, guilds.of(player)), act);
  };
  /** The same, also when the race is over. */
  const sinceRace = (act: Act) => {
    league.turn();
    const guild = guilds.of(player);
    inField(league.fieldFor(player, guild) ?? (guild && league.lastFieldOf(guild)), act);
  };
  const inField = (field: Battlefield | undefined, act: Act) => {
    const sect = field?.sectOf(player);
    if (field && sect) act(field, sect, sect.members.get(`${player.id}`));
    else result(Ret.OVER);
  };
  const inTeam = (index: number, act: (field: Battlefield, team: Team, member: Member) => void) =>
    inRace((field, _, member) => {
      const team = member?.teams[index];
      if (member && team) act(field, team, member);
    });
  /** How the last race ended is no news any more. */
  const forget = () => missedResults(player).delete(player.id);
  const enter = (field: Battlefield) => {
    forget();
    field.watchers.add(player);
    field.show(player);
  };
  const leave = () => {
    league.fieldFor(player, guilds.of(player))?.watchers.delete(player);
  };
  const isMaster = (guild: Guild | undefined): boolean => guild?.member(player.id)?.position === Position.MASTER;

  const signUp = () => {
    league.turn();
    const guild = guilds.of(player);
    if (!guild) return;
    const { race, status } = league.standingOf(guild);
    if (status !== SectRaceStatus.SRS_NOT_RACE || !league.takesSignUps(race) || !meets(guild, race)) {
      result(Ret.NO_SIGN_UP);
      return;
    }
    league.signUp(guild);
    player.send('5.2');
    tell();
  };
  /** "1_3|2_8": what the guild must have, by the ids of conditions. */
  const meets = (guild: Guild, race: number): boolean => {
    const { members, level, weekActivity } = guild;
    const power = Math.floor(guilds.powerOf(guild) / Math.max(1, members.size));
    const own = [0, level, members.size, weekActivity, power];
    const text = league.rowOf(race)['报名条件|s'];
    return !text || text.split('|').every((pair) => own[Number(pair.split('_')[0])] >= Number(pair.split('_')[1]));
  };
  const march = (field: Battlefield, sect: Sect, member: Member, fortId: number, teams: readonly number[]) => {
    const fort = field.forts.get(fortId);
    if (!fort || !field.isInReach(sect, fort)) return Ret.OUT_OF_REACH;
    if (field.now < field.opens) return Ret.NOT_YET;
    for (const index of new Set(teams)) {
      const team = member.teams[index];
      if (!team) continue;
      if (!team.fort) return Ret.NO_HOME;
      if (team.isDead || team.isMoving || team.isFighting || team.fort === fortId) return Ret.BUSY;
      if (team.stamina < field.costOf(member)) return Ret.TIRED;
      field.march(team, fort);
    }
    return 0;
  };

  const revive = (field: Battlefield, team: Team, member: Member): number => {
    const { race } = field;
    if (!team.isDead) return Ret.BUSY;
    if (!returnsIn(field.season, member.option) || member.revived >= race['复活次数|d']) return Ret.NO_REVIVAL;
    if (!member.sect.birth) return Ret.NO_HOME;
    const paid = member.revived - race['免费复活次数|d'];
    const price = race['复活基础消耗数量|d'] + paid * race['复活消耗累进|d'];
    if (paid >= 0 && !player.pay(`${race['复活消耗道具|d']}_${price}`)) return Ret.NO_LAMP;
    member.revived++;
    field.revive(team);
    player.send('5.12', { teamID: team.index, reviveCount: member.revived });
    return 0;
  };

  const eat = (field: Battlefield, team: Team, { sect }: Member): number => {
    const { cost, item, stamina } = medicineOf(field.race['道具恢复体力|s']);
    if (!field.fortsOf(sect).length) return Ret.NO_FORT;
    if (team.stamina >= field.race['初始体力|d']) return Ret.BUSY;
    if (!player.pay(`${item}_${cost}`)) return Ret.NO_FOOD;
    field.refresh(team, stamina);
    player.send('5.29', { teamID: team.index });
    return 0;
  };

  /** "1_1|2_2": how many marks of each kind there can be. The oldest makes room. */
  const mark = (field: Battlefield, sect: Sect, fort: number, type: number) => {
    const most = new Map(
      field.race['标记信息|s'].split('|').map((pair) => pair.split('_').map(Number) as [number, number]),
    );
    if (!field.forts.has(fort) || (type !== NO_MARK && !most.has(type))) return;
    const gone = [fort];
    sect.marks.delete(fort);
    const same = [...sect.marks].filter(([, each]) => each.type === type).map(([id]) => id);
    if (type) gone.push(...same.slice(0, Math.max(0, same.length + 1 - most.get(type)!)));
    for (const id of gone) sect.marks.delete(id);
    if (type) sect.marks.set(fort, { type, time: field.now });
    const markInfo = gone.map((strongholdID) => {
      const now = sect.marks.get(strongholdID);
      return { strongholdID, markType: now?.type ?? NO_MARK, markTime: now?.time ?? 0 };
    });
    field.tell('5.11', { markInfo }, (watcher) => field.sectOf(watcher) === sect);
  };

  const ranks = (field: Battlefield) =>
    player.send('5.13', {
      rankList: field.ranking.map((sect) => ({
        sectID: sect.id,
        sectName: sect.name,
        strongholds: field.fortsOf(sect).map(fortInfo),
      })),
      personalRankList: field.members.map(({ option, person, score, sect }) => ({
        sectID: sect.id,
        sectName: sect.name,
        nickName: person.name,
        score,
        featureData: [option],
      })),
    });

  const sideOf = ({ owner: { option, person, sect } }: Team) => ({
    headID: league.lookOf(person),
    nick: person.name,
    level: person.level,
    sectName: sect.name,
    zoneID: Math.floor(sect.id / 1_000_000),
    featureData: [option],
  });
  const brief = ({ both, id, time, winside }: Report) => ({
    recordID: id,
    startTime: time,
    winside,
    both: both.map(sideOf),
  });
  const detail = (field: Battlefield, id: number) => {
    const report = field.reports.find((each) => each.id === id);
    const fight = report && storedFight(player, id);
    // Battles are kept for a while only.
    if (!report || !fight) return result(Ret.EXPIRED);
    const [left, right] = report.both;
    const briefing = briefingOf(fight, left.owner.person);
    const roundsmax = player.row('mydb_fightins_tbl', fight.record.insid ?? 0)?.['最大回合|d'];
    const heroes = ({ line, owner }: Team) =>
      shownHeroes(owner.person, line.fighters).map((hero) => Object.assign(hero, { onlyid: owner.person.id }));
    player.send('5.23', {
      recordID: id,
      briefinginfo: { ...briefing, roundsmax, winside: report.winside },
      left: heroes(left),
      right: heroes(right),
    });
  };

  const entrants = () => {
    league.turn();
    const guild = guilds.of(player);
    const { race } = guild ? league.standingOf(guild) : { race: league.openRace };
    const outcome = race === league.openRace ? league.outcome : null;
    const stateOf = (id: number, i: number): number => {
      if (race === SaiChengType.BAIYUZHENGBA) return league.gains.get(id) ?? 0;
      if (outcome) return IN;
      const isClosed = league.standingOf({ id }).status >= SectRaceStatus.SRS_QUALIFIED;
      return isClosed ? (i < SEEDS ? SEEDED : IN) : OPEN;
    };
    player.send('5.4', {
      sectList: (outcome ?? league.entrants(race)).map(({ id, name }, i) => ({
        sectID: id,
        sectName: name,
        score: league.scores.get(id) ?? 0,
        param: stateOf(id, i),
      })),
    });
  };

  return {
    login: () => {
      // Who comes back has no map open, or asks for it.
      leave();
      league.turn();
      tell();
      const missed = missedResults(player).get(player.id);
      if (missed) player.send('5.14', missed);
      forget();
    },
    newDay: () => {
      league.turn();
      tell();
    },
    passes: () => {
      league.turn();
      if (JSON.stringify(standing()) !== told) tell();
    },
    '5.1': () => {
      league.turn();
      tell();
    },
    '5.2': signUp,
    '5.4': entrants,
    '5.5': () =>
      player.send('5.5', {
        topPromotedList: league.honours.map(({ clan, master }) => ({
          sectID: clan.id,
          sectName: clan.name,
          avatarID: master ? league.lookOf(master) : 1,
          titleID: master?.title ?? 0,
          sectMasterID: master?.id ?? 0,
          masterName: master?.name ?? '',
        })),
      }),
    '5.8': () => inRace((field, _, member) => member && field.tellTeams(member)),
    '5.9': ({ strongholdID, teamID }) =>
      inRace((field, sect, member) => {
        result(member ? march(field, sect, member, strongholdID, teamID) : Ret.BUSY);
      }),
    '5.11': ({ markInfo }) =>
      inRace((field, sect) => {
        if (!isMaster(sect.guild)) result(Ret.NOT_MASTER);
        else for (const { markType, strongholdID } of markInfo.slice(0, 1)) mark(field, sect, strongholdID, markType);
      }),
    '5.12': ({ teamID }) => inTeam(teamID, (field, team, member) => result(revive(field, team, member))),
    '5.13': () => sinceRace(ranks),
    '5.15': ({ formations, option }) =>
      inRace((field, sect, member) => {
        const lines = linesOf(player, formations, field.race['编队数量|d']);
        const isChosen = !asksForOption(field.season.feature) || (option >= 1 && option <= 3);
        if (member?.teams.length) enter(field);
        else if (!lines || !isChosen) result(Ret.WRONG_TEAMS);
        else {
          const own = sect.member(player);
          own.option = option;
          field.muster(own, lines);
          keepLines(player, lines);
          player.did('mapWar');
          enter(field);
        }
      }),
    '5.17': () => inRace(enter),
    '5.21': () =>
      sinceRace((field, sect) => {
        const own = field.reports.filter(({ both }) => both.some(({ owner }) => owner.sect === sect));
        player.send('5.21', { reports: own.slice(0, REPORTS).map(brief) });
      }),
    '5.22': () =>
      sinceRace((field, _, member) => {
        const own = field.reports.filter(({ both }) => both.some(({ owner }) => owner === member));
        player.send('5.22', { reports: own.slice(0, REPORTS).map(brief) });
      }),
    '5.23': ({ recordID }) => sinceRace((field) => detail(field, Number(recordID))),
    '5.25': () => {
      leave();
      forget();
    },
    '5.29': ({ teamID }) => inTeam(teamID, (field, team, member) => result(eat(field, team, member))),
    '5.32': ({ skillID }) =>
      inRace((field, sect) => {
        const { feature } = field.season;
        const options = player.row('mydb_sanjieSeasonbase_tbl', feature)?.['特殊参数|s'] ?? '';
        if (feature !== ThreeRealmsSeason.SEASON_6) return;
        if (!isMaster(sect.guild)) result(Ret.NOT_MASTER);
        else if (giveOrder(field, sect, skillID, options)) {
          const usedSkillData = { skillID, time: field.now };
          field.tell('5.32', { skillID, usedSkillData }, (watcher) => field.sectOf(watcher) === sect);
        } else result(Ret.BUSY);
      }),
    '5.34': () => inRace((field, sect) => player.send('5.34', { sectID: sect.id, speed: field.hasteOf(sect) })),
  };
});
