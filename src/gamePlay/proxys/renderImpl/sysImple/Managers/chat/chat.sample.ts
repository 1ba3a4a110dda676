import type { Guild, Player } from '#sample';
import {
  archiveOf,
  companyOf,
  guildsOf,
  heraldOf,
  News,
  personOf,
  playerWith,
  proclaimOf,
  relationsOf,
  sample,
  speechOf,
  storedFight,
} from '#sample';
import { typedText } from '#src/game/orv/render/sysTools/utils/escapeText';
import type { Said } from './ChatRoom';
import { ChatRoom, isNews, readBy, said } from './ChatRoom';
import { ChatType } from './ChatType';
import { GuildTalk } from './GuildTalk';

const { CITY, GUILD, PRIVATE } = ChatType;
/** A line that leads to a stored battle. */
const VIDEO = 1;
/** Why a line isn't told. */
const Refusal = { TOO_SOON: 1, LEVEL: 2, NOBODY: 3, NO_GUILD: 4, NO_CITY: 5, LENGTH: 6, COSTS: 7 } as const;

/** Lines go to all who may hear them; robots answer some. */
export default sample((player) => {
  const room = player.shared('chatRoom', () => new ChatRoom(player));
  const cities = player.shared('chatCities', () => new Map<Player['id'], number>());
  Object.assign(heraldOf(player), {
    celebrate: (who, deed, count = 0, items) => room.celebrate(who, deed, count, items),
    announce: (news) => room.announce(player, news),
  } satisfies ReturnType<typeof heraldOf>);
  const relations = relationsOf(player);
  const guilds = guildsOf(player);
  const spoken = new Map<number, number>();
  /** The stars of heroes that are known. */
  const stars = new Map(Array.from(player.heroes.values(), ({ cardid, cardonlyid }) => [cardonlyid, starOf(cardid)]));
  let home = guilds.of(player);
  let rank = player.vip.level;
  const cityOf = ({ id }: Player) => cities.get(id) ?? 0;

  function starOf(cardid: number): number {
    return player.row('mydb_cardobj_tbl', cardid)?.['星级|d'] ?? 0;
  }
  const talkOf = (guild: Guild) => GuildTalk.of(guild, player.now);
  /** What the guild has said while the player wasn't there. */
  const guildLines = (): readonly Said[] => {
    if (!home) return [];
    talkOf(home).catchUp(player, guilds, home, room);
    return talkOf(home).lines;
  };
  const tell = (line: Said, listeners: readonly Player[]) => {
    const guild = line.btChatType === GUILD && guilds.of(player);
    if (guild) talkOf(guild).keep(line);
    room.tell(line, listeners);
  };

  /** Who hears a channel; a number is a refusal. */
  const listenersOf = (channel: number): readonly Player[] | number => {
    const guild = guilds.of(player);
    if (channel === GUILD) return guild ? guilds.present(guild) : Refusal.NO_GUILD;
    if (channel !== CITY) return companyOf(player, channel).players;
    return cityOf(player) ? player.players.filter((each) => cityOf(each) === cityOf(player)) : Refusal.NO_CITY;
  };
  /** The code of a refusal, or 0. */
  const speak = (channel: number, text: string): number => {
    const rules = player.row('mydb_Config_Chat_tbl', channel);
    if (!rules) return Refusal.NOBODY;
    if (player.level < rules['聊天需要等级|d'] || player.vip.level < rules['vip限制|d']) return Refusal.LEVEL;
    const { length } = [...typedText(text)];
    if (!length || length > rules['字符限制|d']) return Refusal.LENGTH;
    // The clocks of both sides may differ by a part of a second.
    if (player.now - (spoken.get(channel) ?? 0) < rules['聊天间隔时间|d'] - 1) return Refusal.TOO_SOON;
    const item = rules['聊天需要道具|d'];
    if (item && !player.pay(`${item}_1`)) return Refusal.COSTS;
    spoken.set(channel, player.now);
    if (item) player.did('conch');
    return 0;
  };

  proclaimOf(player).set(player, (channel, text, about) => {
    tell({ ...room.from(player, player), ...said(channel, text, player.now), i32parm1: 0, ...about }, player.players);
    return true;
  });
  speechOf(player).set(player, (channel, text, about) => {
    // What leads somewhere is for channels that many read.
    const listeners = channel === PRIVATE ? Refusal.NOBODY : listenersOf(channel);
    const refusal = typeof listeners === 'number' ? listeners : speak(channel, text);
    if (refusal || typeof listeners === 'number') {
      player.result('2.9', refusal);
      return false;
    }
    tell({ ...room.from(player, player), ...said(channel, text, player.now), i32parm1: 0, ...about }, listeners);
    return true;
  });

  return {
    login: () => {
      const city = cityOf(player);
      home = guilds.of(player);
      rank = player.vip.level;
      for (const news of room.news) player.send('2.28', news);
      const isNear = ({ btChatType, dwSrcOnlyId = 0 }: Said) =>
        btChatType !== CITY || (city > 0 && cities.get(dwSrcOnlyId) === city);
      const lines = [...room.kept.filter(isNear), ...guildLines(), ...room.takeWaiting(player)];
      player.send('2.76', { infos: lines.map((line) => readBy(player, line)) });
    },
    passes: () => {
      room.tick(player);
      if (player.vip.level > rank) room.celebrate(player, News.GUEST_HONOURED, player.vip.level);
      rank = player.vip.level;
      if (guilds.of(player) !== home) {
        home = guilds.of(player);
        if (home) player.send('2.76', { infos: guildLines() });
      }
      if (home) talkOf(home).tick(player, guilds, home, room);
    },
    heroChanged: ({ cardid, cardonlyid }) => {
      const before = stars.get(cardonlyid);
      const star = starOf(cardid);
      stars.set(cardonlyid, star);
      if (!player.isOnline || star === before) return;
      const deed = before === undefined ? News.HERO_CAME : News.HERO_ROSE;
      if (star > (before ?? -1) && isNews(player, deed, cardid)) room.celebrate(player, deed, cardid);
    },
    heroGone: ({ cardonlyid }) => void stars.delete(cardonlyid),
    '2.27': ({ dwTalkConfig }) => void cities.set(player.id, dwTalkConfig),
    '2.9': (asked) => {
      const { btChatType: channel, dwDestOnlyId, forceself, i32parm1, i64parm1, szChatMsg } = asked;
      const other = channel === PRIVATE ? personOf(player.everywhere, dwDestOnlyId) : null;
      const listeners = other === null ? listenersOf(channel) : [player];
      const refusal =
        other === undefined ? Refusal.NOBODY : typeof listeners === 'number' ? listeners : speak(channel, szChatMsg);
      if (refusal || typeof listeners === 'number') return player.result('2.9', refusal);
      // Whoever shows a line-up shows the own one, as strong as it is.
      const shown = Number(i64parm1) ? { i64parm1: player.id, i32parm1: Math.round(player.power) } : {};
      const line = { ...room.from(player, player), ...said(channel, szChatMsg, player.now), ...shown };
      if (forceself) return player.send('2.9', line);
      if (!other) {
        tell(line, listeners);
        const guild = channel === GUILD && guilds.of(player);
        const company = guild ? player.robots.filter(({ id }) => guild.member(id)) : player.robots;
        if (company.length) room.heard(player, channel, company, listeners);
        return;
      }
      const partner = playerWith(player, other.id);
      const isHeard = partner && partner !== player && !relations.isBlocked(partner, player.id);
      const hearers = isHeard ? [player, partner] : [player];
      // In private only stored battles can be led to.
      const leads = asked.chatspecialtype === VIDEO && storedFight(player, i64parm1);
      // They may read of it tomorrow.
      if (leads) archiveOf(player).keep(leads);
      const about = {
        dwDestOnlyId: other.id,
        szTargetName: other.name,
        ...(leads && { chatspecialtype: VIDEO, i64parm1, i32parm1 }),
      };
      room.tell({ ...line, ...about }, hearers);
      if (!partner) room.whispered(player, other);
    },
  };
});
