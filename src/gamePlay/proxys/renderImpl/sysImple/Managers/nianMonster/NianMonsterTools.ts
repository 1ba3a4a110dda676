/*
 * Holds a registry of beast events by type number and passes each call on to the event it names.
 * Panels and rows read levels, tiers, tasks and progress from here, and the event's act pushes new
 * data to its panels through the open methods, whose isFresh flag chooses between refreshing and
 * opening. A type has to be registered first: until then queries by type give empty lists, 0 or
 * undefined, and the other calls do nothing. Claims go to the server as requests, and their
 * results come back through the act.
 */
import type { pbNianMonsterRecord, pbNianMonsterTask, stRankPlayer } from '#netData';
import { MonsterTpl } from '#src/game/resource/pattern/resource/templates/MonsterTpl';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { single } from '#src/kelto/framework/single';
import { SysRef } from '../../SysRef';
import type { RankTier } from '../activity/RankTier';
import type { BeastEvent, BeastLevel, HitTier } from './BeastEvent';
import { Ask } from './BeastEvent';
import type { TaskRow } from './taskRows';

/**
 * Named so that register and eventOf reach the same shared map through single.
 */
class BeastEvents extends Map<number, BeastEvent> {}

/** What the panels of both beasts share: each names its event, and is led to that one's panels. */
export class NianMonsterTools {
  static readonly Type = { NIANMONSTER: 0, FURUINIANSHOU: 1 } as const;

  static register(type: number, event: BeastEvent): void {
    // A second event under the same type replaces the first.
    single(BeastEvents).set(type, event);
  }

  // --- Rows
  static queryDamageTpls(type: number): readonly BeastLevel[] {
    return eventOf(type)?.levels ?? [];
  }
  static queryHitTpls(type: number): readonly HitTier[] {
    return eventOf(type)?.tiers ?? [];
  }
  static queryTaskTpls(type: number): BeastEvent['tasks'] {
    return eventOf(type)?.tasks ?? [];
  }
  static queryDamageTpl(type: number, { bosslevel }: Pick<pbNianMonsterRecord, 'bosslevel'>): BeastLevel | undefined {
    // Names the class instead of this, because rows take the query out by destructuring and call
    // it bare.
    return NianMonsterTools.queryDamageTpls(type).find(({ level }) => level === bosslevel);
  }
  static readonly queryFirstDamageTpl = NianMonsterTools.queryDamageTpl;
  static queryMonSterTpls(beast: BeastLevel | undefined): MonsterTpl | null {
    return beast ? TplTable.getTbl(MonsterTpl).getTplInfo(beast.bossId) : null;
  }

  // --- How things stand
  static getHpPrecent(type: number): number {
    return eventOf(type)?.act.getHpPrecent() ?? 0;
  }
  static getAlldamage(type: number): number {
    return eventOf(type)?.act.getAlldamage() ?? 0;
  }
  static getTaskArr(type: number): readonly pbNianMonsterTask[] {
    return eventOf(type)?.act.tasks ?? [];
  }
  static getIntroId(type: number): number {
    return eventOf(type)?.rules ?? 0;
  }
  static refreshReddot(type: number, findIndex: number): void {
    // Index 0 is a hit too, so the test is against -1.
    eventOf(type)?.act.refreshReddot(findIndex > -1);
  }

  // --- Panels
  static openScoreStore(type: number): void {
    eventOf(type)?.openStore();
  }
  static readonly openShop = NianMonsterTools.openScoreStore;
  /** With `isFresh` it only shows them if it is open. */
  static openDamagePanel(type: number, claimed: readonly number[], isFresh = 0): void {
    const panel = eventOf(type)?.damage;
    if (isFresh) panel?.refreshDamage(claimed);
    else panel?.openPanel(claimed);
  }
  static openTask(type: number, states: readonly pbNianMonsterTask[], isFresh = 0): void {
    const panel = eventOf(type)?.task;
    if (isFresh) panel?.refreshTask(states);
    else panel?.openPanel(states);
  }
  static openRecordPanel(type: number, records: readonly pbNianMonsterRecord[], isFresh = 0): void {
    const panel = eventOf(type)?.records;
    if (isFresh) panel?.refreshRecords(records);
    else panel?.openPanel(records);
  }
  static openRankPanel(type: number, places: readonly stRankPlayer[], tiers: readonly RankTier[], isFresh = 0): void {
    const panel = eventOf(type)?.ranking;
    // A refresh leaves the tiers aside; the panel keeps those it was opened with.
    if (isFresh) panel?.refreshRank(places);
    else panel?.openPanel(places, tiers);
  }

  // --- Claims
  static getBoxClick(type: number, { index: damageindex }: HitTier): void {
    const event = eventOf(type);
    if (!event) return;
    SysRef.sendRpcNotice(event.ask, { optype: Ask.DAMAGE, damageindex });
    event.damage.recWay = 2;
  }

  /** The button of a task: claims it, or leads to where it is done. */
  static onBtnGet(type: number, { canGet, tpl: { index, skipId } }: TaskRow): void {
    const event = eventOf(type);
    // An event with no task panel sends nothing, not even a claim.
    if (!event?.task) return;
    if (canGet) SysRef.sendRpcNotice(event.ask, { optype: Ask.TASK, index });
    else event.task.leave(skipId);
  }
}

/**
 * Defined below the class, which works because the methods read it when called, after the module
 * has loaded.
 */
const eventOf = (type: number): BeastEvent | undefined => single(BeastEvents).get(type);
