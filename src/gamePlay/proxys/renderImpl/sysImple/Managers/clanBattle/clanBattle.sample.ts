/*
 * Answers the guild battle's requests in the sample world. The helpers are built in a fixed order,
 * each from those before it: days, plan, league, news, fighter. Login and a new day tell the
 * player how things stand, two hooks hand over to the fighter, and request 31.42 is dispatched by
 * its query type to a deed or a view, once the player has a guild.
 */
import { clockOf, guildsOf, sample } from '#sample';
import { emClanbattleQueryType as Query } from './battleRules';
import { BattleDays } from './league/BattleDays';
import { BattlePlan, total } from './league/BattlePlan';
import { GuildLeague } from './league/GuildLeague';
import { LeagueFighter, Ret } from './league/LeagueFighter';
import { LeagueNews } from './league/LeagueNews';

/** The share of robots who like the last champion on a day. */
const LIKES = 0.1;

/** Three evenings a week every guild meets another one. */
export default sample((player) => {
  const days = new BattleDays(player);
  const plan = new BattlePlan(player, days);
  const league = new GuildLeague(player, days, plan);
  const news = new LeagueNews(player, days, league);
  const fighter = new LeagueFighter(player, days, league, news);
  const guilds = guildsOf(player);
  // Guilds are compared as objects, so nobody likes a champion of their own guild, and nothing
  // happens while there are no winners.
  guilds.visits.set('battle', (guild) => {
    const last = league.state.winners.at(-1);
    if (last && last.guild !== guild && Math.random() < LIKES) last.likes++;
  });
  guilds.topics.set('battle', (guild) => {
    // Without a session both are 0, so the check below is met at any second and the guild stays
    // silent.
    const { from = 0, until = 0 } = days.session() ?? {};
    const side = league.battle().sides.get(guild.id);
    if (!side || days.second >= until) return '';
    if (days.isHeld) return `正和${side.foe.name}交手，我们拿了${total(side)}颗星，还有次数的快去`;
    return `今晚${clockOf(from)}对阵${side.foe.name}，早点回来布阵`;
  });
  return {
    login: () => news.tell(player),
    newDay: () => news.tell(player),
    settles: () => fighter.comeHome(),
    passes: () => fighter.goOn(),
    '31.42': ({ parm, queryType, recordType, tarPosVal }) => {
      const guild = guilds.of(player);
      if (!guild) {
        player.result('31.50', Ret.NO_GUILD);
        return;
      }
      const deeds: Readonly<{ [type: number]: () => number }> = {
        [Query.CBQT_FIGHT]: () => fighter.fight(guild, tarPosVal, Number(parm)),
        [Query.CBQT_LIKE]: () => fighter.like(Number(parm)),
      };
      const views: Readonly<{ [type: number]: () => void }> = {
        [Query.CBQT_INFO]: () => news.tell(player),
        [Query.CBQT_ENTER]: () => news.enter(guild),
        [Query.CBQT_TAR]: () => news.scout(guild, tarPosVal),
        [Query.CBQT_RECORD]: () => news.tellRecords(guild, recordType),
      };
      // Only deeds return a code. A falsy one, or a type without a deed, sends no result.
      const code = deeds[queryType]?.();
      if (code) player.result('31.50', code);
      views[queryType]?.();
    },
  };
});
