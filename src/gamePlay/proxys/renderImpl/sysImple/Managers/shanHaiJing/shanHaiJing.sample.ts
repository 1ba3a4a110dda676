import type { Asked as Request } from '#game';
import type { Player, Row } from '#sample';
import { draw, randomBelow, sample, speechOf, takeOne } from '#sample';
import { eTeQuanType } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eTeQuanType';
import type { Asked } from './quiz/asked';
import { countsOf, newQuestion, pick } from './quiz/asked';
import {
  ASKS_HELP,
  ENERGY,
  ENERGY_A_TRAVEL,
  ENERGY_SECONDS,
  EVENT_WAITS,
  HELPS,
  MOST_ENERGY,
  meets,
  QUESTIONS,
  TEAM,
} from './seasRules';

type Area = Row<'mydb_shanhaiditu_tbl'>;
type Happening = Row<'mydb_shanhairenwu_tbl'>;

const Task = { TRAVEL: 1, BEAST: 2 } as const;
const Status = { NEW: 0, DONE: 1, FAILED: 2, EXPIRED: 3 } as const;
const Go = { CLOSED: 1, DONE: 2, TIRED: 3, NO_PRIVILEGE: 4, AUTO: 5, NOTHING: 6 } as const;
const Help = { USED_UP: 1, ASKED: 2, GONE: 3 } as const;
const Advice = { LATE: 1, TWICE: 2 } as const;
const Fight = { GONE: 1, UNWANTED: 2, NOBODY: 3 } as const;
const GONE = 1;

const experience = ['701003', '701013'];
/** What was met before comes back less often. */
const AGAIN = 0.25;
const LUCK = 0.4;
/** Players who answer a call for help at most. */
const MOST_HELPERS = 12;
/** How often somebody does in a second. */
const EAGER = 0.35;
/** How often they are right. */
const WISE = 0.7;
const CALL = 66718010;

/** Something that waits for the player. */
interface Waiting {
  readonly area: Area;
  readonly row: Happening;
  readonly expires: number;
  readonly questions: readonly Asked[];
}

/** Answers to questions of others: by whom they were asked. */
type Advise = (from: Player, asked: Request<'2.193'>) => number;
const advisersOf = ({ everywhere }: Player): Map<string, Advise> =>
  everywhere.shared('seas', () => new Map<string, Advise>());

const listOf = (text: string): number[] => text.split(/[|_]/).filter(Boolean).map(Number);

/** What happens on the travel over mountains and seas, and what comes of it. */
export default sample((player) => {
  const areas = player.table('mydb_shanhaiditu_tbl');
  const chapters = [...new Set(areas.map((row) => row['章节|d']))];
  const areasOf = (chapter: number) => areas.filter((row) => row['章节|d'] === chapter);
  const eventsOf = (area: Area) => [...listOf(area['普通事件|s']), ...listOf(area['特殊事件|s'])];

  const done = new Set<number>();
  const claimed = new Set<Area>();
  const waiting = new Map<number, Waiting>();
  const auto = { chapter: 0, items: new Map<string, number>() };
  let helps = 0;
  /** Until when energy has come back; 0 before the first travel was possible. */
  let rested = 0;

  const isExplored = (area: Area): boolean => eventsOf(area).every((id) => done.has(id));
  const isDone = (chapter: number): boolean => areasOf(chapter).every(isExplored);
  const isOpen = (chapter: number): boolean => {
    const [first] = areasOf(chapter);
    const asks = first?.['开放要求|s'].split('|').map((pair) => pair.split('_').map(Number));
    return !!asks?.every(([type, value]) => (type === 2 ? player.level >= value : !value || isDone(value)));
  };
  const cost = () => player.setting(ENERGY_A_TRAVEL);

  // --- What the client hears
  const tell = (): void => {
    const places = (area: Area) => ({ chapter: area['章节|d'], region: area['区域|d'] });
    player.send('2.188', {
      finishedChapterMask: chapters.filter(isDone).reduce((mask, chapter) => mask | (1 << (chapter - 1)), 0),
      chapterinfo: chapters.map((chapter) => ({
        chapter,
        completeEvents: areasOf(chapter).flatMap((area) =>
          eventsOf(area)
            .filter((id) => done.has(id))
            .map((val) => ({ key: area['区域|d'], val })),
        ),
        curEvents: [...waiting.values()]
          .filter(({ area }) => area['章节|d'] === chapter)
          .map(({ area, expires, questions, row }) => ({
            regionID: area['区域|d'],
            eventID: row['任务id|d'],
            expireTime: expires,
            questions: questions.map((asked) => ({
              question: asked.question,
              answer: asked.answer,
              assistid: Number(asked.helped),
              assistanswer: countsOf(asked),
            })),
          })),
      })),
      rewards: areas
        .filter((area) => isExplored(area) && !claimed.has(area))
        .map(places)
        .map(({ chapter, region }) => ({ key: chapter, val: region })),
    });
  };
  const tellAuto = (): void =>
    player.send('2.196', {
      autoTravelChapter: auto.chapter,
      rewardsinfo: Array.from(auto.items, ([itemid, itemcount]) => ({ itemid: Number(itemid), itemcount })),
    });
  const report = (area: Area, row: Happening, status: number, first: boolean, items: string, wait?: Waiting): void =>
    player.send('2.189', {
      chapter: area['章节|d'],
      region: area['区域|d'],
      event: row['任务id|d'],
      status,
      first,
      expiretime: wait?.expires ?? 0,
      questions: wait?.questions.map(({ question }) => question) ?? [],
      reward: items
        .split('|')
        .filter(Boolean)
        .map((entry) => entry.split('_').map(Number))
        .map(([itemid, itemcount]) => ({ itemid, itemcount })),
    });

  /** All that an event gives when it went well. */
  const rewardOf = (row: Happening): string => {
    const more = 1 + player.privilege(eTeQuanType.ETQT_SHJ_ADD_EXP) / 10_000;
    const parts = [
      row['基础奖励|s'],
      row['特殊奖励|s'],
      player.privilege(eTeQuanType.ETQT_SHJ_AUTO_TRAVEL) ? row['特权额外奖励|s'] : '',
      Math.random() < LUCK ? row['随机奖励|s'] : '',
    ];
    const counts = new Map<string, number>();
    for (const entry of parts.filter(Boolean).join('|').split('|')) {
      const [id, count] = entry.split('_');
      const gained = Math.floor(Number(count) * (experience.includes(id) ? more : 1));
      counts.set(id, (counts.get(id) ?? 0) + gained);
    }
    return Array.from(counts, (entry) => entry.join('_')).join('|');
  };

  // --- Travels
  const happen = (chapter: number): { area: Area; row: Happening } => {
    const all = areasOf(chapter).flatMap((area) =>
      eventsOf(area).map((id) => ({ area, row: player.row('mydb_shanhairenwu_tbl', id)! })),
    );
    const isOld = ({ row }: (typeof all)[number]) => done.has(row['任务id|d']);
    // Beasts and questions that were dealt with don't come again.
    const possible = all.filter(
      (each) => each.row['任务类型|d'] === Task.TRAVEL || !(isOld(each) || waiting.has(each.row['任务id|d'])),
    );
    const chances = possible.map((each, item) => ({
      item,
      count: 1,
      weight: each.row['刷新权重|d'] * (isOld(each) ? AGAIN : 1),
    }));
    return possible[draw(chances, Math.random()).item];
  };

  const questionsFor = (row: Happening): Asked[] => {
    const pool = listOf(row['任务目标|s']);
    return Array.from({ length: Math.min(QUESTIONS, pool.length) }, () => newQuestion(takeOne(pool)));
  };

  const travel = (chapter: number): void => {
    player.pay(`${ENERGY}_${cost()}`);
    player.did('seasTravel');
    const { area, row } = happen(chapter);
    const id = row['任务id|d'];
    if (row['任务类型|d'] === Task.TRAVEL) {
      const first = !done.has(id);
      const items = rewardOf(row);
      done.add(id);
      if (!auto.chapter) player.gain(items);
      else
        for (const [item, count] of items.split('|').map((entry) => entry.split('_')))
          auto.items.set(item, (auto.items.get(item) ?? 0) + Number(count));
      report(area, row, Status.DONE, first, items);
    } else {
      const questions = row['任务类型|d'] === Task.BEAST ? [] : questionsFor(row);
      const wait = { area, row, questions, expires: player.now + EVENT_WAITS };
      waiting.set(id, wait);
      report(area, row, Status.NEW, true, '', wait);
    }
  };

  /** Goes on by itself as far as the energy leads; false when it didn't go at all. */
  const walk = (): boolean => {
    let went = false;
    while (auto.chapter && player.count(ENERGY) >= cost()) {
      travel(auto.chapter);
      went = true;
      if (isDone(auto.chapter)) auto.chapter = 0;
    }
    return went;
  };

  /** Energy that has come back since the last time, and where it has led. */
  const rest = (): void => {
    let went = false;
    if (auto.chapter && !player.privilege(eTeQuanType.ETQT_SHJ_AUTO_TRAVEL)) {
      auto.chapter = 0;
      tellAuto();
    }
    let got = Math.floor((player.now - rested) / ENERGY_SECONDS);
    rested += got * ENERGY_SECONDS;
    while (got > 0) {
      const more = Math.min(got, Math.max(0, MOST_ENERGY - player.count(ENERGY)));
      if (more) player.gain(`${ENERGY}_${more}`);
      got -= more;
      if (!walk()) break;
      went = true;
    }
    if (!went) return;
    // A chapter that ends is celebrated as long as the travel still goes on.
    tell();
    tellAuto();
  };

  /** Who has waited too long goes. */
  const expire = (): void => {
    const late = [...waiting].filter(([, { expires }]) => expires <= player.now);
    for (const [id, { area, row }] of late) {
      waiting.delete(id);
      report(area, row, Status.EXPIRED, false, '');
    }
  };

  const go = ({ auto: byItself, chapter }: Request<'2.190'>): number => {
    if (byItself && !chapter) {
      auto.chapter = 0;
      tellAuto();
      return 0;
    }
    if (!chapter) return take();
    if (!isOpen(chapter)) return Go.CLOSED;
    if (isDone(chapter)) return Go.DONE;
    if (byItself && !player.privilege(eTeQuanType.ETQT_SHJ_AUTO_TRAVEL)) return Go.NO_PRIVILEGE;
    if (byItself) {
      auto.chapter = chapter;
      tellAuto();
      if (walk()) {
        tell();
        tellAuto();
        return 0;
      }
    } else {
      if (auto.chapter) return Go.AUTO;
      if (player.count(ENERGY) < cost()) return Go.TIRED;
      travel(chapter);
    }
    tell();
    return 0;
  };

  const take = (): number => {
    if (!auto.items.size) return Go.NOTHING;
    const items = Array.from(auto.items, (entry) => entry.join('_')).join('|');
    auto.items.clear();
    player.send('28.43', { infos: player.gain(items) });
    tellAuto();
    return 0;
  };

  // --- Questions
  const answer = ({ answer: given, event, index, ...place }: Request<'2.191'>): number => {
    const wait = waiting.get(event);
    const asked = wait?.questions[index];
    if (!wait || !asked || asked.answer) return GONE;
    asked.answer = given || -1;
    player.send('2.191', { ...place, event, index, answer: given, channel: 0 });
    if (wait.questions.some((each) => !each.answer)) return 0;
    const { area, questions, row } = wait;
    const isRight = questions.every(
      (each) => player.row('mydb_shanhaiwenti_tbl', each.question)?.['正确答案|d'] === each.answer,
    );
    const items = isRight ? rewardOf(row) : row['基础奖励|s'];
    waiting.delete(event);
    if (isRight) done.add(event);
    player.gain(items);
    report(area, row, isRight ? Status.DONE : Status.FAILED, isRight, items);
    tell();
    return 0;
  };

  const helpsLeft = () => HELPS + player.privilege(eTeQuanType.ETQT_SHJ_ASSIST_ADD_TIMES) - helps;
  const callForHelp = ({ channel, event, index }: Request<'2.192'>): number => {
    const wait = waiting.get(event);
    const asked = wait?.questions[index];
    if (!wait || !asked || asked.answer) return Help.GONE;
    if (asked.helped) return Help.ASKED;
    if (helpsLeft() <= 0) return Help.USED_UP;
    const words = player.row('mydb_String_tbl', CALL)?.['内容|s'] ?? '[0]';
    const text = words.replace('[0]', player.row('mydb_shanhaiwenti_tbl', asked.question)?.['问题描述|s'] ?? '');
    const about = { chatspecialtype: ASKS_HELP, i32parm1: event, i64parm1: asked.question };
    if (!speechOf(player).get(player)?.(channel, text, about)) return 0;
    asked.helped = true;
    helps++;
    const place = { chapter: wait.area['章节|d'], region: wait.area['区域|d'], event, index, channel };
    player.send('2.191', { ...place, answer: 0 });
    player.send('2.192', { ...place, left: helpsLeft() });
    return 0;
  };

  const tellPicks = (event: number, { area }: Waiting, asked: Asked): void =>
    player.send('2.193', {
      chapter: area['章节|d'],
      region: area['区域|d'],
      event,
      question: asked.question,
      selCount: countsOf(asked),
    });
  const advise: Advise = (from, { answer: given, event, question }) => {
    const wait = waiting.get(event);
    const asked = wait?.questions.find((each) => each.question === question);
    if (!wait || !asked?.helped || asked.answer) return Advice.LATE;
    if (!pick(asked, `${from.id}`, given)) return Advice.TWICE;
    tellPicks(event, wait, asked);
    return 0;
  };
  /** Others read the chat, too. */
  const listen = (): void => {
    for (const [event, wait] of waiting)
      for (const asked of wait.questions) {
        if (!asked.helped || asked.answer || asked.helpers.size >= MOST_HELPERS || Math.random() > EAGER) continue;
        const right = player.row('mydb_shanhaiwenti_tbl', asked.question)?.['正确答案|d'] ?? 1;
        pick(asked, `robot${asked.helpers.size}`, Math.random() < WISE ? right : 1 + randomBelow(4));
        tellPicks(event, wait, asked);
      }
  };

  // --- Beasts
  const fight = ({ event }: Request<'2.195'>): number => {
    const wait = waiting.get(event);
    if (wait?.row['任务类型|d'] !== Task.BEAST) return Fight.GONE;
    const { area, row } = wait;
    const heroes = player.teams[TEAM].infos.flatMap(({ cardonlyid }) => {
      const hero = player.row('mydb_cardobj_tbl', player.heroes.get(cardonlyid)?.cardid ?? 0);
      return hero ? [{ sign: hero['英雄标识|d'], camp: hero['阵营|d'] }] : [];
    });
    if (!heroes.length) return Fight.NOBODY;
    if (!heroes.some((hero) => meets(listOf(row['任务限制|s']), hero))) return Fight.UNWANTED;
    player.play(player.fight(listOf(row['任务目标|s'])[0], TEAM), (win) => {
      // The same beast may have been fought twice; one that would have left meanwhile counts.
      if (!win || done.has(event)) return { tell };
      waiting.delete(event);
      const items = rewardOf(row);
      done.add(event);
      return {
        items,
        tell: () => {
          report(area, row, Status.DONE, true, items);
          tell();
        },
      };
    });
    return 0;
  };

  advisersOf(player).set(`${player.id}`, advise);

  return {
    opensWith: 180, // 山海行
    login: () => {
      if (!rested) {
        rested = player.now;
        player.gain(`${ENERGY}_${MOST_ENERGY}`);
      }
      expire();
      tellAuto();
      tell();
      rest();
    },
    newDay: () => {
      helps = 0;
    },
    passes: () => {
      expire();
      rest();
      listen();
    },
    '2.190': (asked) => {
      expire();
      rest();
      const code = go(asked);
      if (code) player.result('2.190', code);
    },
    '2.191': (asked) => {
      const code = answer(asked);
      if (code) player.result('2.191', code);
    },
    '2.192': (asked) => {
      const code = callForHelp(asked);
      if (code) player.result('2.192', code);
    },
    '2.193': (asked) => {
      player.result('2.193', advisersOf(player).get(`${asked.playerid}`)?.(player, asked) ?? Advice.LATE);
    },
    '2.194': ({ chapter, region }) => {
      const area = areasOf(chapter).find((row) => row['区域|d'] === region);
      if (!area || !isExplored(area) || claimed.has(area)) return player.result('2.194', 1);
      claimed.add(area);
      player.send('28.43', { infos: player.gain(area['100%探索奖励|s']) });
      player.send('2.194', { chapter, region });
    },
    '2.195': (asked) => {
      const code = fight(asked);
      if (code) player.result('2.195', code);
    },
  };
});
