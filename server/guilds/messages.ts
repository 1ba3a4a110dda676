/*
 * Turns the state of guilds into the messages that one player receives. The tellers that need a
 * guild look it up at the moment of the call, so a change must be made before it is told. A player
 * without a guild still gets an answer, either with no content or with zeros and empty lists, and
 * persons who cannot be found are left out of lists.
 */
import type { stClanSynopsis } from '#netData';
import { zoneOf } from '../game/robots';
import type { Player } from '../Player';
import { lookOf } from '../players/look';
import { relationsOf } from '../players/Relations';
import type { Guild } from './Guild';
import type { Guilds } from './Guilds';

const LEFT = 90;

/**
 * Returns the summary instead of sending it, and takes any guild, not just the player's own.
 * Without a master, or when the master is not found, the name is empty.
 */
export function summaryOf(guilds: Guilds, guild: Guild): stClanSynopsis {
  return {
    clanID: guild.id,
    strClanName: guild.name,
    clanLevel: guild.level,
    zoneid: zoneOf(guild),
    clanMember: guild.members.size,
    clanMemberMax: guilds.room(guild),
    scoreVal: guilds.powerOf(guild),
    strClanMasterName: guilds.person(guild.master?.id ?? 0)?.name ?? '',
  };
}

/** What the player is in a guild; nothing without one. */
export function tellMembership(guilds: Guilds, player: Player): void {
  // Without a guild both lookups are undefined and the fields fall back to 0, while `dwonlyid`
  // still names the player.
  const guild = guilds.of(player);
  const own = guild?.member(player.id);
  player.send('6.36', {
    member: {
      dwClanId: guild?.id ?? 0,
      btClanPower: own?.position ?? 0,
      TotalContribution: own?.total ?? 0,
      lastLoginTime: 0,
      LastContributionTime: 0,
      AddinTime: own?.joined ?? 0,
      dwonlyid: player.id,
    },
    boAdd: false,
    oadata: 0,
    MjBossType: -1,
  });
}

export function tellGuild(guilds: Guilds, player: Player): void {
  const guild = guilds.of(player);
  if (!guild) {
    player.send('6.29');
    return;
  }
  player.send('6.29', {
    Clandb: {
      dwLevel: guild.level,
      szName: guild.name,
      szNotice: guild.notice,
      i64CurrentExp: guild.funds,
      AutoAgreeType: Number(guild.rule.asks),
      nLevLimit: guild.rule.level,
      nScoreValLimit: guild.rule.power,
      guildtaskVal: guild.activity,
    },
    nNowMember: guild.members.size,
    nMaxMember: guilds.room(guild),
    nSMnum: guild.vices,
    masterName: guilds.person(guild.master?.id ?? 0)?.name ?? '',
    totalScoreVal: guilds.powerOf(guild),
    totalGuildtaskVal: guild.weekActivity,
    markScore: 0,
  });
}

/** Ordinary members hear of nobody. */
export function tellApplicants(guilds: Guilds, player: Player): void {
  const guild = guilds.of(player);
  // Position 0 counts as no office, so such members get an empty list. The list can also be
  // shorter than the `apply` count in `tellMembers`, which includes applicants whose person is not
  // found.
  const applicants = guild?.member(player.id)?.position ? [...guild.applicants] : [];
  player.send('6.8', {
    msg: applicants.flatMap(([id, dwHour]) => {
      const person = guilds.person(id);
      if (!person) return [];
      const { level, name, power } = person;
      return [{ dwHour, scoreVal: power, szInviteName: name, headId: lookOf(guilds.world, person), onlyid: id, level }];
    }),
  });
}

export function tellMembers(guilds: Guilds, player: Player): void {
  const guild = guilds.of(player);
  if (!guild) {
    player.send('6.27');
    return;
  }
  // Daily counts carry the day they belong to and are shown as 0 on another: 40 given on day 7
  // reads 0 on day 8.
  const { now, today } = guilds.world;
  // A member is marked in `inescortassit` while the end time in `helping` lies ahead, or when the
  // two avoid each other; a missing entry counts as 0, long past.
  const relations = relationsOf(player);
  player.send('6.27', {
    msg: [...guild.members.values()].flatMap((member) => {
      const person = guilds.person(member.id);
      if (!person) return [];
      // Being seen now or later means online: at 1000, a value of 1000 is online and 940 is not.
      // `offline` carries the value in both cases.
      const seen = guilds.lastSeen(member.id);
      return [
        {
          cretName: person.name,
          conValue: member.day === today ? member.today : 0,
          power: member.position,
          conValTotal: member.total,
          headId: lookOf(guilds.world, person),
          online: seen >= now,
          offline: seen,
          cretlevel: person.level,
          actLev: member.activity,
          onlyId: member.id,
          headframeId: person.frame ?? 0,
          inescortassit: (guilds.helping.get(`${member.id}`) ?? 0) > now || relations.avoid(player, person),
          fightscore: person.power,
        },
      ];
    }),
    secondMasterNum: guild.vices,
    apply: guild.applicants.size,
    msgOutClanNum: 0,
    dailyRecruit: guild.recruited.day === today ? guild.recruited.count : 0,
  });
}

export function tellEvents(guilds: Guilds, player: Player): void {
  const events = guilds.of(player)?.events ?? [];
  player.send('6.50', {
    msg: events.map(({ level, name, text, time, type }) => ({ time, type, szMSG: text, name, nLevel: level, sex: 0 })),
  });
}

/**
 * Needs no guild lookup, so it also works once the player has been removed.
 */
export const tellLeft = (player: Player): void => player.send('6.1', { btType: LEFT, param1: 0, parm2: player.id });
