/*
 * Connects callers with services by name, through a queue that is worked off step by step.
 * `addQuest` queues a call, `nextQueue` runs it on the registered method, and `returnQuest` queues
 * the result, which a later turn of the queue hands to the quest's callback. Calls and returns
 * share one array and are told apart by their tag.
 */
import { Logger } from '../tools/log/Logger';
import type { Service, ServiceQuest } from './ServiceQuest';

const QUEUE_QUEST_ADD = 0;
const QUEUE_QUEST_RETURN = 2;

interface Entry {
  readonly tag: typeof QUEUE_QUEST_ADD | typeof QUEUE_QUEST_RETURN;
  readonly quest: ServiceQuest;
  readonly result?: unknown;
}

/** The services that bundles offer, and the calls that wait for them. */
export class MethodTree {
  private readonly _services = new Map<string, { readonly method: Service; readonly owner: object }>();
  private readonly _queue: Entry[] = [];

  /** Calls and returns that wait. */
  get queueLen(): number {
    return this._queue.length;
  }

  hasMethod(name: string): boolean {
    return this._services.has(name);
  }

  addMethod(name: string, method: Service, owner: object): void {
    // A second registration under the same name replaces the first, method and owner alike.
    this._services.set(name, { method, owner });
  }

  /** Only when the service is this very method. */
  removeMethod(name: string, method: Service): void {
    // An owner whose service has been replaced thus can't remove the one that took its place.
    if (this.getMethod(name) === method) this._services.delete(name);
  }

  getMethod(name: string): Service | null {
    return this._services.get(name)?.method ?? null;
  }

  getMethodOwner(name: string): object | null {
    return this._services.get(name)?.owner ?? null;
  }

  getOwnerMethods(owner: object): string[] {
    return [...this._services].filter(([, service]) => service.owner === owner).map(([name]) => name);
  }

  /** One that waits already, for the same service with the same arguments, is enough. */
  addQuest(quest: ServiceQuest): void {
    // Looks only at waiting calls, not at returns. A quest that is dropped here isn't queued, so
    // its own callback gets no result from the earlier one.
    const waits = this._queue.some((entry) => entry.tag === QUEUE_QUEST_ADD && asksTheSame(entry.quest, quest));
    if (!waits) this._queue.push({ tag: QUEUE_QUEST_ADD, quest });
  }

  returnQuest(quest: ServiceQuest, result: unknown): void {
    this._queue.push({ tag: QUEUE_QUEST_RETURN, quest, result });
  }

  /** At most one call, then at most one return. */
  nextQueue(): null {
    const call = this._take(QUEUE_QUEST_ADD);
    if (call) this.executeQuest(call.quest);
    // Taken after the call has run, so a service that returns its result at once can be answered
    // in the same step, provided no older return is waiting.
    const back = this._take(QUEUE_QUEST_RETURN);
    if (back) this.executeReturn(back.quest, back.result);
    return null;
  }

  executeQuest(quest: ServiceQuest): void {
    const service = this._services.get(quest.service);
    if (service) service.method.call(service.owner, quest);
    else Logger.getMe().error(`调用的函数未注册！[${quest.owner?.constructor.name}::${quest.service}]`);
  }

  executeReturn(quest: ServiceQuest, result: unknown): void {
    // Runs before the fields are cleared, so the callback can still rely on them. Afterwards the
    // quest has lost its arguments, method and owner and can't simply be queued again.
    quest.callback(result);
    quest.args = [];
    quest.method = null;
    quest.owner = null;
  }

  private _take(tag: Entry['tag']): Entry | undefined {
    // Finds the oldest entry of this kind and leaves the others in place: with a return at 0 and a
    // call at 1, asking for a call takes index 1.
    const index = this._queue.findIndex((entry) => entry.tag === tag);
    return index < 0 ? undefined : this._queue.splice(index, 1)[0];
  }
}

/**
 * Arguments are compared by identity, so two separate objects with equal contents count as
 * different. The lengths must be compared too, as `every` looks only at the arguments of `a`: [1]
 * would otherwise match [1, 2].
 */
const asksTheSame = (a: ServiceQuest, b: ServiceQuest): boolean =>
  a.service === b.service && a.args.length === b.args.length && a.args.every((arg, i) => arg === b.args[i]);
