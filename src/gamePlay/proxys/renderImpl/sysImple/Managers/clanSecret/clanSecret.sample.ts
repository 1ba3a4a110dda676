/*
 * Answers '6.129' for one player with three helpers that share the same woods: GuildWoods holds
 * the state of the realms, WoodsNews tells of it, and WoodsHunt buys, fights and wakes. They are
 * built in that order because the later ones take the earlier ones.
 */
import { EmClanRet, sample, tellRet } from '#sample';
import { GuildWoods } from './woods/GuildWoods';
import { WoodsHunt } from './woods/WoodsHunt';
import { WoodsNews } from './woods/WoodsNews';

const Ask = { ET_MAIN: 1, ET_RANK: 2, ET_BUY: 3, ET_BATTLE: 4, ET_CHOOSE: 5 };

/** Officers wake bosses; members hunt them for a day, and share what they leave. */
export default sample((player) => {
  const woods = new GuildWoods(player);
  const news = new WoodsNews(player, woods);
  const hunt = new WoodsHunt(player, woods, news);
  woods.guilds.topics.set('woods', (guild) => woods.topicOf(guild));
  woods.guilds.partings.set('woods', (guild) => woods.part(guild));
  return {
    opensWith: 118, // 宗门秘境
    login: () => hunt.login(),
    passes: () => hunt.goOn(),
    '6.129': ({ nParm, ntype }) => {
      const guild = woods.guilds.of(player);
      const type = Number(nParm);
      if (!guild) {
        tellRet(player, EmClanRet.EmClanRet_EC_NOT_CLAN_MEMBER);
        return;
      }
      // Level 1 stands for the realm itself: an unknown or unreadable nParm finds no row and gets
      // no answer.
      if (!woods.rowOf(type, 1)) return;
      if (ntype === Ask.ET_MAIN) news.tell(player, guild, type);
      if (ntype === Ask.ET_RANK) news.tellRanking(player, guild, type);
      if (ntype === Ask.ET_BUY) tellRet(player, hunt.buy(guild, type));
      if (ntype === Ask.ET_BATTLE) tellRet(player, hunt.fight(guild, type));
      if (ntype !== Ask.ET_CHOOSE) return;
      // A position of 0 or none is a plain member, who gets EC_POWER instead of a waking.
      const isOfficer = !!guild.member(player.id)!.position;
      tellRet(player, isOfficer ? hunt.wake(guild, type) : EmClanRet.emPbClanMjBossRet_EC_POWER);
    },
  };
});
