import type { Answer } from '#game';
import type { Person, Player, Ties } from '#sample';
import {
  Chore,
  lookOf,
  named,
  nameFor,
  once,
  oneOf,
  personOf,
  playerWith,
  postOf,
  randomBelow,
  relationsOf,
  sample,
} from '#sample';
import { FriendEvent } from './FriendEvent';
import { RelationType } from './RelationType';

type Id = Player['id'];
const lists = ['friends', 'blocked', 'applicants', 'gifts'] as const;
/** Global parameters: how many of each there can be. */
const MAX_FRIENDS = 29; // 道友人数上限
const MAX_BLOCKED = 30; // 黑名单人数上限
const MAX_APPLICANTS = 31; // 道友申请人数上限
/** Global parameters: gifts a day. */
const MAX_GIVEN = 32; // 每日赠送道友礼物的次数
const MAX_TAKEN = 34; // 每日领取道友礼物的次数
const Refusal = { NOBODY: 1, OWN: 2, KNOWN: 3, FULL: 4, THEY_ARE_FULL: 5, BLOCKED: 6 } as const;
/** Of "10.4" and "10.5": the day has had enough gifts. */
const NONE_LEFT = 1;
/** What is done with all applicants. */
const Verdict = { ACCEPT: 1, REFUSE: 2 } as const;
const POINTS = '701004_10';
/** What so many gifts bring. */
function pointsOf(gifts: number): string {
  const [item, count] = POINTS.split('_').map(Number);
  return `${item}_${count * gifts}`;
}
/** Players in a recommendation. */
const RECOMMENDED = 6;
/** Players that a search finds. */
const FOUND = 20;
/** Seconds until a robot has made up its mind, at least. */
const THINKING = 4;
/** Up to so many more. */
const MORE_THINKING = 8;
const KNOCKS = 1800;
/** Robots who wait for an answer at most: the list has room for players. */
const KNOCKING = 10;
/** One in so many robots is here at an hour. */
const PRESENT = 3;
const HOUR = 3600;

/** Friends, applicants, gifts and the avoided; robots like company. */
export default sample((player) => {
  const relations = relationsOf(player);
  const own = relations.of(player);
  /** What robots are about to do. */
  let plans: { readonly at: number; act(): void }[] = [];
  let recommended: readonly (Person | Player)[] = [];
  let nextKnock = player.now + 90;
  let wasHere = new Set<Player>();

  const playerOf = ({ id }: Person) => playerWith(player, id);
  const isHere = (person: Person): boolean =>
    playerOf(person)?.isOnline ?? (Number(person.id) + Math.floor(player.now / HOUR)) % PRESENT === 0;
  const infoOf = (person: Person | Player, btType: number) => ({
    btType,
    dwOnlyId: person.id,
    szName: person.name,
    dwLevel: person.level,
    dwFightScore: person.power,
    headId: lookOf(player, person),
    headFrameId: person.frame ?? 1,
    btState: isHere(person) ? 1 : 0,
    dwLastOnlineTime: relations.of(person).seen || player.now - (player.now % HOUR) - HOUR,
  });
  const all = (ids: Iterable<string>) => [...ids].flatMap((id) => personOf(player.everywhere, id) ?? []);
  const tell = (btType: number) =>
    player.send('10.2', { btType, friendlist: all(own[lists[btType]].keys()).map((each) => infoOf(each, btType)) });
  const tellLog = () => player.send('10.7', { onlyids: [...own.given], Recieve: own.taken });
  /** Lists of somebody else, who may be there to see them. */
  const tellOther = (person: Person, btType: number) => {
    const other = playerOf(person);
    const ties = relations.of(person);
    const friendlist = all(ties[lists[btType]].keys()).map((each) => infoOf(each, btType));
    other?.send('10.2', { btType, friendlist });
  };
  const event = (to: Player | undefined, onlineState: number, person: Person) =>
    to?.send('10.27', { onlineState, dwOnlyId: person.id, szName: nameFor(to, person) });
  const plan = (act: () => void) => plans.push({ at: player.now + THINKING + randomBelow(MORE_THINKING), act });
  const isFull = (ties: Ties) => ties.friends.size >= player.setting(MAX_FRIENDS);

  /** Who have ever been friends: who part and make up again haven't met anybody new. */
  const met = player.everywhere.shared('friendships', () => new Set<string>());
  const befriend = (person: Person): number => {
    if (isFull(own)) return Refusal.FULL;
    if (isFull(relations.of(person))) return Refusal.THEY_ARE_FULL;
    relations.befriend(player, person);
    const pair = [`${player.id}`, `${person.id}`].sort().join();
    if (!met.has(pair)) {
      met.add(pair);
      player.did('friendCount');
      playerOf(person)?.did('friendCount');
    }
    tell(RelationType.FRIEND);
    tell(RelationType.APPLICANT);
    tellOther(person, RelationType.FRIEND);
    tellOther(person, RelationType.APPLICANT);
    event(player, FriendEvent.ADD, person);
    event(playerOf(person), FriendEvent.ADD, player);
    return 0;
  };
  /** The code of a refusal, or 0. */
  const ask = (person: Person): number => {
    const theirs = relations.of(person);
    if (own.friends.has(`${person.id}`)) return Refusal.KNOWN;
    if (relations.isBlocked(player, person.id)) return Refusal.BLOCKED;
    // Both have asked.
    if (own.applicants.has(`${person.id}`)) return befriend(person);
    if (isFull(own)) return Refusal.FULL;
    // Who is avoided doesn't hear of it.
    if (relations.isBlocked(person, player.id)) return 0;
    if (theirs.applicants.size >= player.setting(MAX_APPLICANTS)) return Refusal.THEY_ARE_FULL;
    if (playerOf(person)) {
      theirs.applicants.add(`${player.id}`);
      tellOther(person, RelationType.APPLICANT);
      return 0;
    }
    plan(() => {
      // The player may have thought better of it meanwhile.
      if (!own.friends.has(`${person.id}`) && !own.blocked.has(`${person.id}`)) befriend(person);
    });
    return 0;
  };
  const avoid = (person: Person): number => {
    if (own.blocked.has(`${person.id}`)) return Refusal.KNOWN;
    if (own.blocked.size >= player.setting(MAX_BLOCKED)) return Refusal.FULL;
    own.blocked.add(`${person.id}`);
    own.applicants.delete(`${person.id}`);
    own.gifts.delete(`${person.id}`);
    // What the player once asked them is taken back.
    if (relations.of(person).applicants.delete(`${player.id}`)) tellOther(person, RelationType.APPLICANT);
    if (own.friends.has(`${person.id}`)) part(person);
    for (const type of [RelationType.BLOCKED, RelationType.APPLICANT, RelationType.GIFT]) tell(type);
    event(player, FriendEvent.BLOCKED, person);
    return 0;
  };
  const part = (person: Person) => {
    relations.part(player, person);
    tell(RelationType.FRIEND);
    tellOther(person, RelationType.FRIEND);
    event(player, FriendEvent.LOST, person);
    event(playerOf(person), FriendEvent.LOST, player);
  };
  const give = (person: Person) => {
    own.given.add(`${person.id}`);
    player.did('friendGift');
    if (playerOf(person)) {
      const { gifts } = relations.of(person);
      gifts.set(`${player.id}`, (gifts.get(`${player.id}`) ?? 0) + 1);
      tellOther(person, RelationType.GIFT);
      return;
    }
    // Robots return what they get, when their last gift has been taken.
    const thank = () => {
      if (!own.friends.has(`${person.id}`)) return;
      if (own.gifts.has(`${person.id}`)) {
        plan(thank);
        return;
      }
      own.gifts.set(`${person.id}`, 1);
      tell(RelationType.GIFT);
    };
    plan(thank);
  };
  const answerWith = (cmd: '10.3' | '10.23', id: Id, act: (person: Person) => number) => {
    const person = personOf(player.everywhere, id);
    const code = !person ? Refusal.NOBODY : person.id === player.id ? Refusal.OWN : act(person);
    if (code) player.result(cmd, code);
  };
  const others = (): readonly (Person | Player)[] => [
    ...player.players.filter((each) => each !== player),
    ...player.robots,
  ];
  const strangers = () => others().filter(({ id }) => !own.friends.has(`${id}`) && !own.blocked.has(`${id}`));
  const found = (people: readonly (Person | Player)[]): Answer<'10.10'> => ({
    _infos: people.map((each) => infoOf(each, RelationType.FRIEND)),
  });
  const recommend = () => {
    const people = strangers();
    const robots = people.filter((each) => !playerOf(each));
    const first = randomBelow(Math.max(1, robots.length - RECOMMENDED));
    recommended = [...people.filter(playerOf).slice(0, 2), ...robots.slice(first)].slice(0, RECOMMENDED);
    player.send('10.29', found(recommended));
  };

  /** Gives how many got something. */
  const giveTo = (ids: readonly string[]): number => {
    const before = own.given.size;
    for (const person of all([...ids])) {
      const isDue = own.friends.has(`${person.id}`) && !own.given.has(`${person.id}`);
      if (isDue && own.given.size < player.setting(MAX_GIVEN)) give(person);
    }
    tellLog();
    return own.given.size - before;
  };
  /** Gives the points that their gifts bring, all that wait, '' without any. */
  const takeFrom = (ids: readonly string[]): string => {
    const before = own.taken;
    for (const id of ids) {
      const waiting = own.gifts.get(id) ?? 0;
      const count = Math.min(waiting, player.setting(MAX_TAKEN) - own.taken);
      if (count <= 0) continue;
      own.taken += count;
      if (count < waiting) own.gifts.set(id, waiting - count);
      else own.gifts.delete(id);
    }
    if (own.taken === before) return '';
    tell(RelationType.GIFT);
    tellLog();
    return pointsOf(own.taken - before);
  };

  return {
    login: () => {
      own.seen = player.now;
      tellLog();
    },
    newDay: () => {
      own.given.clear();
      own.taken = 0;
      // Half of the friends who are robots think of the player.
      for (const person of all(own.friends)) if (!playerOf(person) && randomBelow(2)) own.gifts.set(`${person.id}`, 1);
      tell(RelationType.GIFT);
      tellLog();
    },
    passes: () => {
      own.seen = player.now;
      const due = plans.filter(({ at }) => at <= player.now);
      plans = plans.filter(({ at }) => at > player.now);
      for (const { act } of due) act();
      const here = new Set(player.everywhere.players.filter((each) => each.isOnline && own.friends.has(`${each.id}`)));
      for (const each of here) if (!wasHere.has(each)) event(player, FriendEvent.ONLINE, each);
      for (const each of wasHere) if (!here.has(each)) event(player, FriendEvent.OFFLINE, each);
      wasHere = here;
      if (player.now < nextKnock) return;
      nextKnock = player.now + KNOCKS;
      const robots = strangers().filter((each) => !playerOf(each) && !own.applicants.has(`${each.id}`));
      const isCrowded = all(own.applicants).filter((each) => !playerOf(each)).length >= KNOCKING;
      if (!robots.length || isCrowded || own.applicants.size >= player.setting(MAX_APPLICANTS)) return;
      own.applicants.add(`${oneOf(robots).id}`);
      tell(RelationType.APPLICANT);
    },
    ends: () => {
      for (const friend of all(own.friends)) part(friend);
      // Nobody can answer or avoid them any more.
      for (const each of player.everywhere.players) {
        const { applicants, blocked, gifts } = relations.of(each);
        const waiting = gifts.get(`${player.id}`) ?? 0;
        if (gifts.delete(`${player.id}`)) {
          postOf(player).sendUnclaimed(each, '道友的心意', pointsOf(waiting));
          tellOther(each, RelationType.GIFT);
        }
        if (applicants.delete(`${player.id}`)) tellOther(each, RelationType.APPLICANT);
        if (blocked.delete(`${player.id}`)) tellOther(each, RelationType.BLOCKED);
      }
    },
    '10.1': ({ btType }) => {
      if (lists[btType]) tell(btType);
    },
    '10.3': ({ btType, dwOnlyId }) =>
      answerWith('10.3', dwOnlyId, (person) => {
        if (btType === RelationType.BLOCKED) return avoid(person);
        if (btType === RelationType.FRIEND) {
          const code = ask(person);
          if (!code && !own.friends.has(`${person.id}`)) player.result('10.3', 0);
          return code;
        }
        // Both may have said yes in the same moment.
        if (own.friends.has(`${person.id}`)) return 0;
        return own.applicants.has(`${person.id}`) ? befriend(person) : Refusal.NOBODY;
      }),
    '10.23': ({ btType, dwOnlyId }) =>
      answerWith('10.23', dwOnlyId, (person) => {
        if (btType === RelationType.FRIEND && own.friends.has(`${person.id}`)) part(person);
        else if (btType === RelationType.APPLICANT && own.applicants.delete(`${person.id}`))
          tell(RelationType.APPLICANT);
        else if (btType === RelationType.BLOCKED && own.blocked.delete(`${person.id}`)) {
          tell(RelationType.BLOCKED);
          event(player, FriendEvent.DIS_BLOCKED, person);
        }
        // The other one was faster: it is as the player wants it.
        else if (lists[btType]) tell(btType);
        return 0;
      }),
    assists: (chore, isAll) => {
      if (chore !== Chore.FRIENDS) return undefined;
      const points = takeFrom([...own.gifts.keys()]);
      const given = isAll ? giveTo([...own.friends]) : 0;
      return points || (given ? '' : undefined);
    },
    '10.4': ({ onlyids }) => {
      if (!giveTo(once(onlyids).map(String)) && own.given.size >= player.setting(MAX_GIVEN))
        player.result('10.4', NONE_LEFT);
    },
    '10.5': ({ onlyids }) => {
      const points = takeFrom(once(onlyids).map(String));
      if (points) player.send('28.43', { infos: player.gain(points) });
      else if (own.taken >= player.setting(MAX_TAKEN)) player.result('10.5', NONE_LEFT);
    },
    '10.12': ({ szName }) => {
      const { players, robots } = player.everywhere;
      const people = named(player, [...players.filter((each) => each !== player), ...robots], szName);
      player.send('10.10', found(people.slice(0, FOUND)));
    },
    '10.28': recommend,
    '10.30': () => {
      // Some may have deleted their account since then.
      const codes = recommended
        .filter(({ id }) => !own.friends.has(`${id}`) && personOf(player.everywhere, id))
        .map(ask);
      // One who hears of it is enough.
      if (codes.length) player.result('10.3', Math.min(...codes));
    },
    '10.32': ({ nType }) => {
      if (nType !== Verdict.ACCEPT && nType !== Verdict.REFUSE) return;
      let refusal = 0;
      // Who can't be a friend now stays among the applicants.
      for (const person of all([...own.applicants])) {
        const code = nType === Verdict.ACCEPT ? befriend(person) : 0;
        if (!code) own.applicants.delete(`${person.id}`);
        refusal ||= code;
      }
      tell(RelationType.APPLICANT);
      if (refusal) player.result('10.3', refusal);
    },
  };
});
