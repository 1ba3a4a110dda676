import type { Player } from '#sample';
import {
  bareName,
  Chore,
  Coin,
  EmClanRet,
  GuildNews,
  guildsOf,
  proclaimOf,
  sample,
  summaryOf,
  tellApplicants,
  tellEvents,
  tellGuild,
  tellMembers,
  tellMembership,
  tellRet,
} from '#sample';
import { ChatType } from '../chat/ChatType';

const FUNCTION = 1;
const CONTRIBUTION = 6;
const CGT_GOLD = 1;
/** The allowance of donations, as VIP levels list it. */
const DONATIONS = 3;
/** Global parameter: calls for members a day. */
const CALLS = 192; // 宗门每日发布招募的次数
/** Global parameter: their first price. */
const CALL_PRICE = 193; // 宗门首次发布招募的鸣玉
/** Global parameter: what each one adds. */
const CALL_MORE = 194; // 宗门每多发布一次招募加的鸣玉
const NAME = /^[一-龥]{2,7}$/;
const NOTICE = 200;
/** A line of the chat that leads to a guild. */
const CALL = 5;

function donationsOf(player: Player): number {
  const allowances = player.row('mydb_vipconfig_tbl', player.vip.level)?.['特权枚举|s'].split('|') ?? [];
  const own = allowances.map((one) => one.split('_').map(Number)).find(([type]) => type === DONATIONS);
  return own?.[1] ?? 0;
}

/** Found, join and run guilds, and give to them. */
export default sample((player) => {
  const guilds = guildsOf(player);
  const given = { all: 0, gold: 0 };
  const answer = (code: number) => tellRet(player, code);
  const tellGiven = () => player.send('6.90', { nTimes: given.all, nTimesGold: given.gold });
  const shown = (all: ReturnType<typeof guilds.all.get>[]) =>
    all.flatMap((guild) =>
      guild
        ? [
            {
              ClanInfo: summaryOf(guilds, guild),
              apply: guild.applicants.has(`${player.id}`),
              combatLimit: guild.rule.power,
              levLimit: guild.rule.level,
            },
          ]
        : [],
    );
  const found = (name: string, notice: string): number => {
    const [row] = player.table('mydb_clan_tbl_utf8');
    if (guilds.of(player)) return EmClanRet.EmClanRet_EC_IS_MEMBER;
    if (!NAME.test(name)) return EmClanRet.EmClanRet_EC_NAME_SIZE;
    if (notice.length > NOTICE) return EmClanRet.EmClanRet_EC_NOTICE_SIZE;
    if (guilds.isTaken(name)) return EmClanRet.EmClanRet_EC_CREATE_NAME;
    if (player.vip.level < Number(row['NeedVipLevel|s'])) return EmClanRet.EmClanRet_EC_CREATE_VIP;
    if (!player.pay(`${Coin.JADE}_${row['NeedYB|d']}`)) return EmClanRet.EmClanRet_EC_CREATE_YB;
    guilds.found(player, name, notice);
    player.award(row['GivePoint|s']);
    return EmClanRet.EmClanRet_EC_CREATE_SUCC;
  };
  const donate = (kind: number): number => {
    const guild = guilds.of(player);
    const options = guild && guilds.rowOf(guild.level)?.['捐献消耗和产出|s'].split(';');
    const option = options?.map((one) => one.split(/[-|]/).map(Number)).find(([type]) => type === kind);
    if (!guild || !option) return EmClanRet.EmClanRet_EC_NOT_CLAN_MEMBER;
    if (given.all >= donationsOf(player)) return EmClanRet.EmClanRet_EC_DAILY_LIMIT;
    const [, cost, contribution, funds] = option;
    if (!player.pay(`${kind === CGT_GOLD ? kind : Coin.JADE}_${cost}`))
      return kind === CGT_GOLD ? EmClanRet.EmClanRet_EC_CONTRI_GOLD : EmClanRet.EmClanRet_EC_CONTRI_YB;
    given.all++;
    if (kind === CGT_GOLD) given.gold++;
    player.gain(`${CONTRIBUTION}_${contribution}`);
    guild.contribute(guild.member(player.id)!, contribution, player.today);
    guilds.addFunds(guild, funds);
    guilds.record(guild, player, GuildNews.DONATED, kind === CGT_GOLD ? '捐了灵贝' : '捐了鸣玉');
    player.did('guildDonate');
    tellGiven();
    guilds.refresh(guild);
    return 0;
  };
  const recruit = (): number => {
    const guild = guilds.of(player);
    if (!guild) return EmClanRet.EmClanRet_EC_NOT_CLAN_MEMBER;
    if (!guild.member(player.id)!.position) return EmClanRet.EmClanRet_EC_ADD_MEMBER_POWER;
    if (guild.recruited.day !== player.today) guild.recruited = { day: player.today, count: 0 };
    const { count } = guild.recruited;
    if (count >= player.setting(CALLS)) return EmClanRet.EmClanRet_EC_ENOUGH_VAL_R;
    if (!player.pay(`${Coin.JADE}_${player.setting(CALL_PRICE) + count * player.setting(CALL_MORE)}`))
      return EmClanRet.EmClanRet_EC_ENOUGH_YB_R;
    guild.recruited.count++;
    const text = `${guild.name}：${player.table('mydb_clan_tbl_utf8')[0]['发布广告|s']}`;
    proclaimOf(player).get(player)?.(ChatType.WORLD, text, { chatspecialtype: CALL, i64parm1: guild.id });
    guilds.call(guild);
    // The next one costs more, whoever makes it.
    for (const each of guilds.present(guild)) if (guild.member(each.id)!.position) tellMembers(guilds, each);
    return EmClanRet.EmClanRet_EC_RECRUIT_SUCC;
  };
  return {
    opensWith: FUNCTION,
    login: () => {
      guilds.goOn();
      tellMembership(guilds, player);
      tellGuild(guilds, player);
      tellGiven();
      tellApplicants(guilds, player);
    },
    newDay: () => {
      Object.assign(given, { all: 0, gold: 0 });
      tellGiven();
    },
    passes: () => {
      guilds.goOn();
    },
    ends: () => guilds.forget(player),
    '6.2': ({ bAuto, levLimit, scoreValLimit, szClanName, szNotice }) => {
      const code = found(szClanName, szNotice);
      const guild = guilds.of(player);
      if (code === EmClanRet.EmClanRet_EC_CREATE_SUCC && guild) {
        guild.rule = { asks: bAuto === 1, level: Math.max(0, levLimit), power: Math.max(0, Number(scoreValLimit)) };
        guilds.refresh(guild);
      }
      answer(code);
    },
    '6.3': ({ notFull }) => {
      const all = guilds.ranking.filter((guild) => !notFull || guild.members.size < guilds.room(guild));
      if (guilds.of(player)) player.send('6.4', { infos: all.map((guild) => summaryOf(guilds, guild)) });
      else player.send('6.5', { ClanMsg: shown(all) });
    },
    '6.14': ({ keystring }) =>
      player.send('6.22', { infos: shown(guilds.ranking.filter(({ name }) => name.includes(bareName(keystring)))) }),
    '6.6': ({ clanID }) => {
      const code = guilds.apply(player, clanID);
      if (code === EmClanRet.EmClanRet_EC_APPLY_ISSUED_SUCC) player.send('6.35', { ClanId: clanID });
      answer(code);
    },
    '6.30': ({ clanID }) => {
      const code = guilds.withdraw(player, clanID);
      if (code === EmClanRet.EmClanRet_EC_CANCEL_APPLY_SUCC) player.send('6.35', { ClanId: clanID });
      answer(code);
    },
    '6.7': () => tellApplicants(guilds, player),
    '6.9': ({ onlyid }) => answer(guilds.decide(player, onlyid, true)),
    '6.34': ({ onlyid }) => answer(guilds.decide(player, onlyid, false)),
    '6.13': ({ szNotice }) => answer(guilds.changeNotice(player, szNotice)),
    '6.51': ({ _AutoType, combat, level }) =>
      answer(
        guilds.changeRule(player, {
          asks: _AutoType === 1,
          level: Math.max(0, level),
          power: Math.max(0, Number(combat)),
        }),
      ),
    '6.16': ({ btClanPower, onlyId }) => answer(guilds.promote(player, onlyId, btClanPower)),
    '6.18': ({ onlyId }) => answer(guilds.expel(player, onlyId)),
    '6.19': () => answer(guilds.leave(player)),
    '6.53': () => answer(guilds.dissolve(player)),
    '6.26': () => tellMembers(guilds, player),
    '6.28': () => tellGuild(guilds, player),
    '6.54': () => tellEvents(guilds, player),
    assists: (chore, all) => {
      if (chore !== Chore.DONATIONS || donate(CGT_GOLD)) return undefined;
      while (all && !donate(CGT_GOLD));
      return '';
    },
    '6.42': ({ nType }) => answer(donate(nType)),
    '6.31': () => answer(recruit()),
  };
});
