import type { Answer } from '#game';
import type { Contestant, Person } from '#sample';
import {
  asList,
  Contest,
  contestField,
  countDuel,
  giveLooks,
  heraldOf,
  isPlayer,
  lookOfPerson,
  News,
  newsOf,
  postOf,
  robotRow,
  sample,
  simpleInfo,
  standOf,
  storedFight,
} from '#sample';
import { MapActType } from '../Others/MapActType';
import { ArenaQuery, TICKET } from './ArenaCmd';
import { FREE } from './arenaRules';

const ACT = MapActType.ARENA;
/** Points of who begins. */
const FIRST = 1000;
/** The line-up of who is attacked. */
const DEFENCE = 1;
const RIVALS = 5;
const WORSHIP = '701007_10';
/** Seconds between two visits of a robot. */
const VISIT = 4 * 3600;
/** Visits that are made up for after the player was away. */
const MOST = 3;
/** Codes of "16.9". */
const Refusal = { NO_TRIES: 1, NOBODY: 3, SETTLING: 6 } as const;

type Record = NonNullable<Answer<'16.18'>['infos']>[number];

/** The arena of a server: a week's season among its players and robots. */
export default sample((player) => {
  const contest = Contest.of<Record>(player, 'arena', { begin: (share) => Math.round(FIRST + 1200 * share ** 2) });
  const worships = player.shared('arena worships', () => new Map<number | string, number>());
  const rewards = player.table('mydb_jingjichangjiangli_tbl');
  const boxes = player.table('mydb_jingjichangzhoujiangli_tbl');
  const news = newsOf(player, '16.21');
  const today = { fights: 0, worshipped: new Set<string>() };
  const season = { number: contest.season.number, fights: 0, boxes: 0 };
  let rivals: readonly Contestant[] = [];
  let visited = player.now;

  const rewardAt = (place: number) => rewards.find((row) => place > 0 && row['ID|d'] >= place) ?? rewards.at(-1)!;
  const targetOf = ({ person, points }: Contestant) => ({
    name: person.name,
    racepoint: points,
    // Of the line-up that they have left here.
    fightscore: standOf(person, DEFENCE).power,
    ...(isPlayer(person) ? { onlyid: person.id, simpledisplayinfo: simpleInfo(person) } : { botid: robotRow(person) }),
  });
  const tell = () => {
    const { begin, isOpen, left } = contest.season;
    player.send('16.7', {
      rankindex: contest.placeOf(player),
      racepoint: contest.find(player.id)?.points ?? FIRST,
      starttime: begin,
      lefttime: isOpen ? left : 0,
      leftbacksec: isOpen ? 0 : left,
      fighttime: season.fights,
      dayfreetime: today.fights,
      weekprizeindex: season.boxes,
      targets: rivals.map(targetOf),
    });
  };
  const show = () => {
    settle();
    rivals = contest.rivalsOf(player, RIVALS);
    tell();
  };

  /** A new season: what the last one has brought. */
  const settle = () => {
    if (contest.season.number === season.number) return;
    postOf(player).sendUnclaimed(player, '论剑台宝箱', giftsOf(dueBoxes()));
    Object.assign(season, { number: contest.season.number, fights: 0, boxes: 0 });
    const place = contest.takeDue(player);
    if (place <= 0) return;
    giveLooks(player, place, { title4: 1, frame7: 3, title5: 10, bubble5: 10 });
    // Its last day ends with it.
    reward(place, '每日奖励|s');
    reward(place, '赛季奖励|s');
  };
  const reward = (place: number, column: '每日奖励|s' | '赛季奖励|s') => {
    const isDaily = column === '每日奖励|s';
    postOf(player).send(player, {
      title: isDaily ? '论剑台每日奖励' : '论剑台赛季奖励',
      text: isDaily ? `昨夜收钟时，你站在第${place}名。` : `这一季你停在第${place}名。擂台扫净了，新一季开始。`,
      items: rewardAt(place)[column],
    });
  };

  const find = (id: Person['id']): Contestant | undefined =>
    contest.list.find(({ person }) => `${robotRow(person) || person.id}` === `${id}` && person.id !== player.id);

  /** Keeps a fight for both, and tells who was attacked. */
  const note = (attacker: Person, defender: Person, win: boolean) => {
    const nameOf = (person: Person) => (isPlayer(person) ? person.id : 0);
    const record = {
      myname: attacker.name,
      myonlyid: nameOf(attacker),
      myrank: contest.placeOf(attacker),
      targetname: defender.name,
      targetonlyid: nameOf(defender),
      targetrank: contest.placeOf(defender),
      thetime: player.now,
      win,
      fightid: player.lastFights[0].id,
    };
    contest.note(record, ...[attacker, defender].filter(isPlayer));
    if (isPlayer(defender)) news.tell(defender);
  };

  const refuse = (thecode: number) => player.send('16.9', { thecode });
  const fight = (id: Person['id']) => {
    const target = find(id);
    if (!contest.season.isOpen) return refuse(Refusal.SETTLING);
    // Only those whom the player was shown.
    if (!target || !rivals.some(({ person }) => person.id === target.person.id)) return refuse(Refusal.NOBODY);
    if (today.fights >= player.setting(FREE) && !player.pay(`${TICKET}_1`)) return refuse(Refusal.NO_TRIES);
    const oldrank = contest.placeOf(player);
    const own = contest.join(player);
    const { points: oldpoint } = own;
    const { record, win } = player.battle({
      insid: contestField(ACT),
      against: target.person,
      theirTeam: DEFENCE,
    });
    // Whoever watches it sees where both stood.
    const [leftracerank, rightracerank] = [player, target.person].map((person) => contest.placeOf(person));
    Object.assign(record, { leftracerank, rightracerank });
    contest.settle(own, target, win);
    today.fights++;
    season.fights++;
    const newrank = contest.placeOf(player);
    note(player, target.person, win);
    countDuel(player, win);
    // As it was promised before the fight.
    const prize = rewardAt(oldrank)[win ? '挑战成功奖励|s' : '挑战失败奖励|s'];
    player.send('16.9', {
      win,
      targetname: target.person.name,
      fightresult: record,
      oldrank,
      newrank,
      oldpoint,
      newpoint: own.points,
      prizeitems: [...asList(prize), ...player.found()],
    });
    player.gain(prize);
  };

  /** Robots come to fight, too, also while the player is away. */
  const receive = () => {
    const own = contest.find(player.id);
    const due = Math.min(MOST, Math.floor((player.now - visited) / VISIT));
    if (due <= 0) return;
    visited = player.now;
    if (!own || !contest.season.isOpen) return;
    for (const guest of contest.rivalsOf(player, due)) {
      if (isPlayer(guest.person)) continue;
      const { win } = player.battle({
        insid: contestField(ACT),
        by: guest.person,
        against: player,
        theirTeam: DEFENCE,
      });
      contest.settle(guest, own, win);
      note(guest.person, player, win);
    }
  };

  const dueBoxes = () => boxes.filter((row) => row['ID|d'] > season.boxes && row['次数|d'] <= season.fights);
  const giftsOf = (due: typeof boxes): string => due.map((row) => row['奖励|s']).join('|');
  const claim = () => {
    const open = dueBoxes();
    if (!open.length) return player.send('16.17', { thecode: season.fights < boxes[0]['次数|d'] ? 1 : 2 });
    season.boxes = open.at(-1)!['ID|d'];
    const prizeitems = player.gain(giftsOf(open));
    player.send('16.17', { index: season.boxes, prizeitems });
  };

  const worship = (id: Person['id']) => {
    const top = contest.list.slice(0, 3).some(({ person }) => `${robotRow(person) || person.id}` === `${id}`);
    if (!top || `${id}` === `${player.id}`) return player.send('16.20', { thecode: 2 });
    if (today.worshipped.has(`${id}`)) return player.send('16.20', { thecode: 1 });
    today.worshipped.add(`${id}`);
    worships.set(`${id}`, (worships.get(`${id}`) ?? 0) + 1);
    player.send('16.20', { targetonlyid: id, prizeitems: player.gain(WORSHIP) });
  };

  const tellRanks = () => {
    const infos = contest.list.slice(0, 50).map((each) => {
      const { person } = each;
      const look = lookOfPerson(person);
      return {
        name: person.name,
        fightscore: person.power,
        racepoint: each.points,
        headId: look,
        bodyId: person.body ?? look,
        headframe: person.frame,
        titleId: person.title,
        ...(isPlayer(person) ? { onlyid: person.id } : { botid: robotRow(person) }),
        worship: worships.get(`${robotRow(person) || person.id}`) ?? 0,
      };
    });
    player.send('16.10', { infos, onlyids: [...today.worshipped], myscore: contest.find(player.id)?.points ?? FIRST });
  };

  const tellDetail = (id: Person['id']) => {
    const target = find(id);
    if (!target) return player.send('16.12', { thecode: 1 });
    const { person } = target;
    const info = isPlayer(person) ? { targetinfo: { simpleinfo: simpleInfo(person) } } : { botid: robotRow(person) };
    player.send('16.12', { targetname: person.name, ...info });
  };

  return {
    opensWith: 15, // 论剑台
    login: () => {
      news.login();
      settle();
      receive();
    },
    newDay: () => {
      const place = contest.placeOf(player);
      Object.assign(today, { fights: 0, worshipped: new Set() });
      if (place > 0) reward(place, '每日奖励|s');
      if (place === 1) heraldOf(player).celebrate(player, News.FIRST_IN_ARENA, place);
      settle();
    },
    passes: () => {
      receive();
      settle();
    },
    '16.6': ({ onlyid, querytype }) => {
      const answers: Readonly<{ [query: number]: () => void }> = {
        [ArenaQuery.INFO]: show,
        [ArenaQuery.RANK]: tellRanks,
        [ArenaQuery.FIGHT]: () => fight(onlyid),
        [ArenaQuery.DETAIL]: () => tellDetail(onlyid),
        [ArenaQuery.RECORDS]: () => player.send('16.18', { infos: [...contest.recordsOf(player)] }),
        [ArenaQuery.WORSHIP]: () => worship(onlyid),
        [ArenaQuery.BOX]: claim,
      };
      answers[querytype]?.();
    },
    '16.22': ({ index }) => {
      const fight = storedFight(player, index);
      player.send('16.23', fight ? { fightresult: fight.record } : { thecode: 1 });
    },
  };
});
