/*
 * Answers the guild war's commands for one player. `RaceEntry` finds the race, guild and member
 * that a command concerns, `RaceDeeds` carries out what was asked, and `RealmNews` tells the
 * client how things stand. The three are built once per player and share the same entry, so
 * commands work on the same state.
 */
import { sample } from '#sample';
import { RaceDeeds } from './war/RaceDeeds';
import { RaceEntry, Ret } from './war/RaceEntry';
import { RealmNews } from './war/RealmNews';
import { functionOf } from './war/seasonNow';

/** Guilds fight for a map of forts, once or twice a week. */
export default sample((player) => {
  const entry = new RaceEntry(player);
  const news = new RealmNews(player, entry);
  const deeds = new RaceDeeds(player, entry, news);
  // Reads the season at each call, so the needs below follow the league when it turns.
  const held = (): number => functionOf(entry.league.season);
  return {
    needs: { '5.2': held, '5.15': held, '5.17': held },
    login: () => {
      // Who comes back has no map open, or asks for it.
      entry.leave();
      entry.league.turn();
      news.tell();
      news.tellMissed();
    },
    newDay: () => news.tellNow(),
    passes: () => news.follow(),
    settles: () => entry.followTeams(),
    '5.1': () => news.tellNow(),
    '5.2': () => deeds.signUp(),
    '5.4': () => news.tellEntrants(),
    '5.5': () => news.tellHonours(),
    '5.8': () => entry.inRace((field, _, member) => member && field.tellTeams(member)),
    '5.9': ({ strongholdID, teamID }) =>
      entry.inRace((field, sect, member) => {
        // Whoever is in the guild but not in this race has no teams to send, and gets `BUSY`
        // without reaching `march`.
        entry.result(member ? deeds.march(field, sect, member, strongholdID, teamID) : Ret.BUSY);
      }),
    '5.11': ({ markInfo }) =>
      entry.inRace((field, sect) => {
        // Only the guild's master may mark forts, and one mark counts per message: further entries
        // of `markInfo` are dropped.
        if (!entry.isMaster(sect.guild)) entry.result(Ret.NOT_MASTER);
        else
          for (const { markType, strongholdID } of markInfo.slice(0, 1))
            deeds.mark(field, sect, strongholdID, markType);
      }),
    '5.12': ({ teamID }) =>
      entry.inTeam(teamID, (field, team, member) => entry.result(deeds.revive(field, team, member))),
    '5.13': () => entry.sinceRace((field) => news.tellRanks(field)),
    '5.15': ({ formations, option }) =>
      entry.inRace((field, sect, member) => {
        // Who already has teams in the race goes straight in with them; the formations sent along
        // are ignored then.
        if (member?.teams.length) entry.enter(field);
        else deeds.muster(field, sect, formations, option);
      }),
    '5.17': () => entry.inRace((field) => entry.enter(field)),
    '5.21': () => entry.sinceRace((field, sect) => news.tellReports('5.21', field, ({ owner }) => owner.sect === sect)),
    '5.22': () =>
      entry.sinceRace((field, _, member) => news.tellReports('5.22', field, ({ owner }) => owner === member)),
    '5.23': ({ recordID }) => entry.sinceRace((field) => news.tellFight(field, Number(recordID))),
    '5.25': () => {
      entry.leave();
      entry.forget();
    },
    '5.29': ({ teamID }) => entry.inTeam(teamID, (field, team, member) => entry.result(deeds.eat(field, team, member))),
    '5.32': ({ skillID }) => entry.inRace((field, sect) => deeds.order(field, sect, skillID)),
    '5.34': () => entry.inRace((field, sect) => player.send('5.34', { sectID: sect.id, speed: field.hasteOf(sect) })),
  };
});
