/*
 * Plays the server's part for one player's friends: it builds the helpers around one shared
 * `Circle` and routes each request to them. `Bonds` has to exist before gifts and newcomers, which
 * both plan or ask through it. Time moves on in `passes`, where planned robot answers, greetings
 * and new requests take their turn.
 */
import type { Person, Player } from '#sample';
import { Chore, once, personOf, sample } from '#sample';
import { Bonds, Refusal } from './circle/Bonds';
import { Circle, lists } from './circle/Circle';
import { FriendGifts, MAX_GIVEN, MAX_TAKEN } from './circle/FriendGifts';
import { Newcomers } from './circle/Newcomers';

/** Of "10.4" and "10.5": the day has had enough gifts. */
const NONE_LEFT = 1;

/** Friends, applicants, gifts and the avoided; robots like company. */
export default sample((player) => {
  const circle = new Circle(player);
  const bonds = new Bonds(player, circle);
  const gifts = new FriendGifts(player, circle, bonds);
  const newcomers = new Newcomers(player, circle, bonds);
  /** Does something about somebody else, and says why not. */
  const answerWith = (command: '10.3' | '10.23', id: Player['id'], act: (person: Person) => number) => {
    const person = personOf(player.everywhere, id);
    // The account is looked up first, then the player themselves is ruled out, so `act` gets
    // somebody else who exists. Code 0 sends no result.
    const code = !person ? Refusal.NOBODY : person.id === player.id ? Refusal.OWN : act(person);
    if (code) player.result(command, code);
  };

  return {
    login: () => {
      circle.own.seen = player.now;
      circle.tellLog();
    },
    newDay: () => gifts.startDay(),
    passes: () => {
      // `infoOf` shows this as the last time online, so it is renewed on each pass and not just at
      // login.
      circle.own.seen = player.now;
      bonds.goOn();
      circle.greet();
      newcomers.knock();
    },
    ends: () => bonds.leave(),
    '10.1': ({ btType }) => {
      // A type without a list is ignored; `tell` would fail on it.
      if (lists[btType]) circle.tell(btType);
    },
    '10.3': ({ btType, dwOnlyId }) => answerWith('10.3', dwOnlyId, (person) => bonds.add(person, btType)),
    '10.23': ({ btType, dwOnlyId }) => answerWith('10.23', dwOnlyId, (person) => bonds.remove(person, btType)),
    assists: (chore, isAll) => {
      if (chore !== Chore.FRIENDS) return undefined;
      const points = gifts.takeFrom([...circle.own.gifts.keys()]);
      const given = isAll ? gifts.giveTo([...circle.own.friends]) : 0;
      // Points if some were taken, '' if gifts were only given, undefined if nothing was done.
      return points || (given ? '' : undefined);
    },
    '10.4': ({ onlyids }) => {
      // Giving nothing is answered only when the day's limit is the cause, not when nobody was
      // due.
      if (!gifts.giveTo(once(onlyids).map(String)) && circle.own.given.size >= player.setting(MAX_GIVEN))
        player.result('10.4', NONE_LEFT);
    },
    '10.5': ({ onlyids }) => {
      const points = gifts.takeFrom(once(onlyids).map(String));
      if (points) player.award(points);
      else if (circle.own.taken >= player.setting(MAX_TAKEN)) player.result('10.5', NONE_LEFT);
    },
    '10.12': ({ szName }) => newcomers.search(szName),
    '10.28': () => newcomers.recommend(),
    '10.30': () => newcomers.askAll(),
    '10.32': ({ nType }) => bonds.decide(nType),
  };
});
