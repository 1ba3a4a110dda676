/*
 * Keeps the server side of the quiz: it takes answers, lets others be asked, and counts what they
 * would say. Its questions live in map.waiting by event, and an event leaves that map once its
 * last question is answered. A question takes picks only between callForHelp and its answer; each
 * pick sends the new counts to the player who asked.
 */
import type { Asked as Request } from '#game';
import type { Player } from '#sample';
import { randomBelow, speechOf } from '#sample';
import { eTeQuanType } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eTeQuanType';
import { ASKS_HELP, HELPS } from '../seasRules';
import type { SeasMap, Waiting } from '../travel/SeasMap';
import { Status } from '../travel/SeasMap';
import type { Asked } from './asked';
import { countsOf, pick } from './asked';

const Help = { USED_UP: 1, ASKED: 2, GONE: 3 } as const;
export const Advice = { LATE: 1, TWICE: 2 } as const;
const GONE = 1;
/** Players who answer a call for help at most. */
const MOST_HELPERS = 12;
/** How often somebody does in a second. */
const EAGER = 0.35;
/** How often they are right. */
const WISE = 0.7;
const CALL = 66718010;
/** Answers to questions of others: by whom they were asked. */
type Advise = (from: Player, asked: Request<'2.193'>) => number;

export const advisersOf = ({ everywhere }: Player): Map<string, Advise> =>
  everywhere.shared('seas', () => new Map<string, Advise>());

/** Questions that were met on the way, and others who help with them. */
export class SeasQuiz {
  used = 0;

  constructor(
    private readonly _player: Player,
    private readonly _map: SeasMap,
  ) {}

  answer({ answer: given, event, index, ...place }: Request<'2.191'>): number {
    const map = this._map;
    const wait = map.waiting.get(event);
    const asked = wait?.questions[index];
    if (!wait || !asked || asked.answer) return GONE;
    // An answer of 0 would read as still open, so it is kept as -1, which counts as given.
    asked.answer = given || -1;
    this._player.send('2.191', { ...place, event, index, answer: given, channel: 0 });
    // Rewards wait for the last answer: with marks 2, 3, 0 the event stays in waiting, and only
    // the third answer settles it.
    if (wait.questions.some((each) => !each.answer)) return 0;
    const { area, questions, row } = wait;
    const isRight = questions.every(
      (each) => this._player.row('mydb_shanhaiwenti_tbl', each.question)?.['正确答案|d'] === each.answer,
    );
    // One wrong answer leaves only the basic reward, and the event is then not added to done.
    const items = isRight ? map.rewardOf(row) : row['基础奖励|s'];
    map.waiting.delete(event);
    if (isRight) map.done.add(event);
    this._player.gain(items);
    map.report(area, row, isRight ? Status.DONE : Status.FAILED, isRight, items);
    map.tell();
    return 0;
  }

  callForHelp({ channel, event, index }: Request<'2.192'>): number {
    const player = this._player;
    const wait = this._map.waiting.get(event);
    const asked = wait?.questions[index];
    if (!wait || !asked || asked.answer) return Help.GONE;
    if (asked.helped) return Help.ASKED;
    if (this._helpsLeft <= 0) return Help.USED_UP;
    const words = player.row('mydb_String_tbl', CALL)?.['内容|s'] ?? '[0]';
    const text = words.replace('[0]', player.row('mydb_shanhaiwenti_tbl', asked.question)?.['问题描述|s'] ?? '');
    const about = { chatspecialtype: ASKS_HELP, i32parm1: event, i64parm1: asked.question };
    // If the chat doesn't take the message, neither helped nor used changes, so the same question
    // can be asked again without losing a help.
    if (!speechOf(player).get(player)?.(channel, text, about)) return 0;
    asked.helped = true;
    this.used++;
    const place = { chapter: wait.area['章节|d'], region: wait.area['区域|d'], event, index, channel };
    player.send('2.191', { ...place, answer: 0 });
    player.send('2.192', { ...place, left: this._helpsLeft });
    return 0;
  }

  advise(from: Player, { answer: given, event, question }: Request<'2.193'>): number {
    const wait = this._map.waiting.get(event);
    const asked = wait?.questions.find((each) => each.question === question);
    // The question is found by its id here, not by its index, and it must have been asked in the
    // chat and still be open.
    if (!wait || !asked?.helped || asked.answer) return Advice.LATE;
    if (!pick(asked, `${from.id}`, given)) return Advice.TWICE;
    this._tellPicks(event, wait, asked);
    return 0;
  }

  /** Others read the chat, too. */
  listen(): void {
    for (const [event, wait] of this._map.waiting)
      for (const asked of wait.questions) {
        if (!asked.helped || asked.answer || asked.helpers.size >= MOST_HELPERS || Math.random() > EAGER) continue;
        const right = this._player.row('mydb_shanhaiwenti_tbl', asked.question)?.['正确答案|d'] ?? 1;
        // helpers.size grows with each pick, so the name is new each time and pick() doesn't
        // refuse it as a repeat.
        pick(asked, `robot${asked.helpers.size}`, Math.random() < WISE ? right : 1 + randomBelow(4));
        this._tellPicks(event, wait, asked);
      }
  }

  private get _helpsLeft() {
    return HELPS + this._player.privilege(eTeQuanType.ETQT_SHJ_ASSIST_ADD_TIMES) - this.used;
  }

  private _tellPicks(event: number, { area }: Waiting, asked: Asked): void {
    this._player.send('2.193', {
      chapter: area['章节|d'],
      region: area['区域|d'],
      event,
      question: asked.question,
      selCount: countsOf(asked),
    });
  }
}
