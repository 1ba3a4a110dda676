/*
 * Plays the server's part for the pages of other players and for friendly duels. '2.16' is
 * answered by '2.17' with the person's display or an error code. '29.21' runs duel, which returns
 * a refusal to be sent as '29.22', or 0 once the battle is under way and its result is left to
 * tellBoth. The scores are shared by all players, so a duel counts for both sides and login can
 * send the score again, whereas lastDuel belongs to one player.
 */
import type { Answer } from '#game';
import type { Person, Player } from '#sample';
import { homeOf, isPlayer, lookOf, personOf, sample, shownHeroes, simpleInfo, viewOf } from '#sample';

/** The field of friendly duels, and the seconds between two. */
const FIELD = 23;
const PAUSE = 10;
const Refusal = { NOBODY: 1, THEY_HAVE_NO_TEAM: 2, NO_TEAM: 3, TOO_SOON: 4, NO_FIELD: 5 } as const;

/** Shows players and robots of all servers, and lets them duel. */
export default sample((player) => {
  const scores = player.everywhere.shared(
    'duels',
    () => new Map<Player['id'], { mywintime: number; mylosetime: number }>(),
  );
  const scoreOf = ({ id }: Player) => scores.get(id) ?? { mywintime: 0, mylosetime: 0 };
  const note = (who: Player, win: boolean): void => {
    const { mylosetime, mywintime } = scoreOf(who);
    // A duel raises exactly one of the counts: a win turns 2 wins and 1 loss into 3 and 1.
    scores.set(who.id, { mywintime: mywintime + Number(win), mylosetime: mylosetime + Number(!win) });
    who.send('29.23', scoreOf(who));
  };
  let lastDuel = 0;
  // What the person's own display brings is spread first, so the fields after it take precedence.
  // Somebody who isn't a player has no viewOf and gets the formations from shownHeroes, with one
  // list of ids.
  const shown = (person: Person | Player): NonNullable<Answer<'2.17'>['displayInfo']> => {
    const { fighters, id } = person;
    const lines = isPlayer(person) ? viewOf(person) : null;
    const look = lookOf(player, person);
    const guild = homeOf(player, person);
    return {
      ...('display' in person && person.display),
      simpleinfo: {
        ...('display' in person && person.display.simpleinfo),
        ...simpleInfo(person),
        headId: look,
        bodyId: person.body ?? look,
        clanname: guild?.name,
        guildtaskLev: guild?.member(id)?.activity,
      },
      formations: lines?.formations ?? shownHeroes(person),
      formationOnlyIds: lines?.formationOnlyIds ?? [{ onlyId: fighters.map(({ cardonlyid }) => cardonlyid) }],
    };
  };
  const duel = (id: Player['id']): number => {
    const person = personOf(player.everywhere, id);
    const field = player.table('mydb_fightins_tbl').find((row) => row['活动地图类型|d'] === FIELD);
    // The first check that fails names the refusal. lastDuel is set only after all of them, so a
    // refused try doesn't prolong the pause: after a duel at 100, a try at 105 is refused and one
    // at 110 goes through.
    if (!person || person === player) return Refusal.NOBODY;
    if (!field) return Refusal.NO_FIELD;
    if (!person.fighters.length) return Refusal.THEY_HAVE_NO_TEAM;
    if (!player.fighters.length) return Refusal.NO_TEAM;
    if (player.now - lastDuel < PAUSE) return Refusal.TOO_SOON;
    lastDuel = player.now;
    const { record, win } = player.battle({ insid: field['副本id|d'], against: person });
    // The time is part of the key by which PlayerInterMenu finds a duel again.
    const fightrecord = { ...record, fighttime: player.now };
    const result = { attonlyid: player.id, taronlyid: person.id, fightrecord, tardisplayinfo: shown(person) };
    // Both may want to see it again.
    const tellBoth = () => {
      // Searches the players instead of sending to the person directly, since an opponent need not
      // be a player.
      for (const each of player.everywhere.players) if (each === player || each === person) each.send('29.22', result);
    };
    // tellBoth is handed to play rather than called here, while the scores are noted and sent at
    // once.
    player.play(record, () => ({}), tellBoth);
    note(player, win);
    if (isPlayer(person)) note(person, !win);
    return 0;
  };
  return {
    login: () => player.send('29.23', scoreOf(player)),
    '2.16': ({ onlyid }) => {
      const person = personOf(player.everywhere, onlyid);
      player.send('2.17', person ? { displayInfo: shown(person) } : { errorcode: 1 });
    },
    '29.21': ({ targetonlyid }) => {
      const thecode = duel(targetonlyid);
      if (thecode) player.send('29.22', { thecode });
    },
  };
});
