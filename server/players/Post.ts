import { asList } from '../lists';
import type { Player } from '../Player';

/** What somebody gets by mail. Its text is markup of ours: names of players go through `plain` first. */
interface Letter {
  readonly title: string;
  readonly text: string;
  /** "701002_500|206006_1" */
  readonly items?: string;
  /** Days until it is gone. */
  readonly keepDay?: number;
  /** Another player wrote it: it is never one with others. */
  readonly isPersonal?: boolean;
}

export interface Mail extends Required<Omit<Letter, 'items' | 'keepDay' | 'isPersonal'>> {
  readonly id: number;
  /** Days until it is gone, from the one on which it was sent. */
  keepDay: number;
  /** Server seconds. */
  readonly sent: number;
  /** What is still to take, and what was taken. */
  items: ReturnType<typeof asList>;
  got: ReturnType<typeof asList>;
  isRead: boolean;
  /** It brings something, and its reader hasn't been there yet: its days begin when they come. */
  waits: boolean;
  /** Whose unclaimed rewards it brings. */
  from?: readonly string[];
}

const WEEKS = 14;
const DAY = 86_400;
/** Then the oldest that brings nothing more makes room, read ones first. What is still to take stays, however many there are. */
const MOST = 100;

/** The mails of all players, who need not be there. */
export class Post {
  private readonly _boxes = new Map<Player['id'], Mail[]>();
  private _lastId = 0;
  /** Who wants to know of new mail: the players who are there. */
  readonly heard = new Map<Player['id'], () => void>();

  of({ id, now }: Player): Mail[] {
    const box = (this._boxes.get(id) ?? []).filter(({ keepDay, sent, waits }) => waits || sent + keepDay * DAY > now);
    this._boxes.set(id, box);
    return box;
  }

  /** The player is there and finds them. */
  deliver(to: Player): void {
    for (const mail of this.of(to).filter(({ waits }) => waits)) {
      mail.waits = false;
      mail.keepDay += Math.floor((to.now - mail.sent) / DAY);
    }
  }

  send(
    to: Player,
    { isPersonal = false, items = '', keepDay = WEEKS, text, title }: Letter,
    from?: Mail['from'],
  ): void {
    // A card that pays every day fills one letter while its owner is away, not one a day.
    const same =
      from || isPersonal
        ? undefined
        : this.of(to).find((mail) => mail.waits && mail.title === title && mail.text === text);
    if (same) this.remove(to, same);
    const gifts = asList(summed([...listed(same), items].join('|')));
    const mail = { title, text, keepDay, items: gifts, got: [], isRead: false, waits: gifts.length > 0, from };
    const box = [...this.of(to), { ...mail, id: ++this._lastId, sent: to.now }];
    const spare = box.slice(0, -1).filter((each) => !each.items.length);
    const oldest = spare.find(({ isRead }) => isRead) ?? spare[0];
    if (box.length > MOST && oldest) box.splice(box.indexOf(oldest), 1);
    this._boxes.set(to.id, box);
    this.heard.get(to.id)?.();
  }

  /** What somebody has reached in time and not claimed. */
  sendUnclaimed(to: Player, title: string, items: string): void {
    if (items) this.send(to, { title, text: unclaimed([title]), items });
  }

  /** The same from what ends by the dozen: one such mail names them all, of a day and of those before it while nobody has read it. */
  gatherUnclaimed(to: Player, name: string, items: string): void {
    if (!items) return;
    const today = to.beginOf(to.today);
    const before = this.of(to).find(({ from, got, isRead, sent }) => from && !got.length && (!isRead || sent >= today));
    const from = [...new Set([...(before?.from ?? []), name])];
    const title = from.length > 1 ? '未领的奖励' : name;
    if (before) this.remove(to, before);
    this.send(to, { title, text: unclaimed(from), items: [...listed(before), items].join('|') }, from);
  }

  /** An event ended before somebody could decide whether to keep what they had paid for. */
  sendBack(to: Player, name: string, items: string): void {
    if (items) this.send(to, { title: name, text: `《${name}》结束前你没有定下要不要换，花掉的随信退还。`, items });
  }

  remove(from: Player, mail: Mail): void {
    this._boxes.set(
      from.id,
      this.of(from).filter((each) => each !== mail),
    );
  }
}

export const postOf = (player: Player): Post => player.everywhere.shared('post', () => new Post());

/** What a player wrote, as part of a text with markup, where "/n" breaks the line. */
export const plain = (text: string): string =>
  text.replace(/[{}<>&]|\/(?=n)/g, (letter) => `&#${letter.charCodeAt(0)};`);

const unclaimed = (names: readonly string[]): string =>
  `${names.map((name) => `《${name}》`).join('、')}里还没领的奖励，随信送到。`;

/** What is still to take. */
const listed = (mail?: Mail): string[] => (mail?.items ?? []).map(({ itemcount, itemid }) => `${itemid}_${itemcount}`);

/** Each thing once. */
function summed(items: string): string {
  const counts = new Map<number, number>();
  for (const { itemcount, itemid } of asList(items)) counts.set(itemid, (counts.get(itemid) ?? 0) + Number(itemcount));
  return Array.from(counts, ([item, count]) => `${item}_${count}`).join('|');
}
