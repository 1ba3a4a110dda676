import type { Answer } from '#game';
import type { Int64 } from '#netData';
import type { Person, Player } from '#sample';
import { linesOf, lookOf, News, nameFor, oneOf, randomBelow, zoneOf } from '#sample';
import { ChatType } from './ChatType';
import { ANSWERS, SAYINGS, WHISPERS } from './robotTalk';

export type Said = Answer<'2.9'>;

/** Texts that robots don't say again for now. */
const FRESH = 7;
/** Lines that newcomers get of each channel, and players of each private talk; and the seconds between them as the server begins. */
const KEPT = 20;
const BEFORE = 240;
const { CS, GUILD, PRIVATE, WORLD } = ChatType;
/** Seconds between what robots say by themselves, at least. */
const PAUSE = 35;
/** Up to so many more. */
const MORE_PAUSE = 60;
const THINKING = 3;
const MORE_THINKING = 6;
/** One in so many lines is answered by somebody. */
const HEARD = 2;
/** One in so many pauses ends with news instead of a saying. */
const NEWS = 4;
/** All hear of a hero of this quality who comes, and of one who reaches this star. */
const GREAT = 4;
const HIGH = 10;

/** Whether a hero is one that all hear of. */
export function isNews(player: Player, deed: number, cardid: number): boolean {
  const hero = player.row('mydb_cardobj_tbl', cardid);
  return deed === News.HERO_CAME ? (hero?.['品质|d'] ?? 0) >= GREAT : (hero?.['星级|d'] ?? 0) >= HIGH;
}

/** What a robot has done that others would like to hear. */
interface Deed {
  /** With its owner: no other has this. */
  readonly hero: string;
  readonly news: { readonly nID: number; readonly nParam: Int64[]; readonly szNames: string[] };
}

/** Those who came, and those who rose. */
const deedsOf = (player: Player): Deed[][] =>
  [News.HERO_CAME, News.HERO_ROSE].map((nID) =>
    player.robots.flatMap(({ fighters, id, name }) =>
      fighters
        .filter(({ cardid }) => isNews(player, nID, cardid))
        .map(({ cardid }) => ({ hero: `${id} ${cardid}`, news: { nID, nParam: [id, cardid], szNames: [name] } })),
    ),
  );

/** Where all players of a server meet, and its robots talk now and then. */
export class ChatRoom {
  /** The latest announcements. */
  news: readonly Answer<'2.28'>[] = [];
  /** By channel. */
  private readonly _lines: (channel: number) => Map<number, readonly Said[]>;
  /** What was said in private, also by the player, for whoever reads it. */
  private readonly _private: Map<Player['id'], readonly Said[]>;
  /** What robots are about to do, by the second at which they do it. */
  private _plans: readonly { readonly at: number; act(player: Player): void }[] = [];
  /** Where players say that they are. */
  private readonly _cities = new Map<Player['id'], number>();
  private _nextSaying: number;
  /** What robots have said last. */
  private _lately: readonly string[] = [];
  /** What robots have done, as long as no others come. */
  private _deeds: { readonly of: readonly Person[]; readonly all: readonly (readonly Deed[])[] } = { of: [], all: [] };
  /** Heroes of robots that have made news: none does so again before all others have. */
  private readonly _known = new Set<string>();
  private _ticked = 0;
  /** The days on which events were announced. */
  private readonly _begun = new Map<number, number>();

  constructor(player: Player) {
    const { now } = player;
    this._lines = (channel) => linesOf(player, channel);
    this._private = player.everywhere.shared('private lines', (): typeof this._private => new Map());
    this._nextSaying = now + PAUSE;
    for (let i = 5; i > 0; i--) {
      const time = now - i * BEFORE;
      this._keep({ ...this.from(player, oneOf(player.robots)), ...said(WORLD, this.fresh(SAYINGS), time) });
      this._announce(player, time - BEFORE / 2);
    }
  }

  /** Who speaks, as lines name them. */
  from(player: Player, person: Person | Player): Said {
    const { id, level, name } = person;
    const { bubble: chatframeid = 1, frame: headframeid = 1 } = person;
    const looks = { headId: lookOf(player, person), headframeid, chatframeid };
    const titleid = person.title ?? 0;
    return { dwSrcOnlyId: id, szName: name, nLev: level, titleid, ...looks, platformid: 1, zoneid: zoneOf(person) };
  }

  /** Of a player; 0 while they haven't told. */
  cityOf(id: Player['id']): number {
    return this._cities.get(id) ?? 0;
  }

  moveTo(id: Player['id'], city: number): void {
    this._cities.set(id, city);
  }

  /** The latest lines of channels that are open to all. */
  get kept(): readonly Said[] {
    return [WORLD, CS].flatMap((channel) => [...this._lines(channel).values()].flat());
  }

  /** The latest private lines of a player: their device knows which ones they have read. */
  privateLines({ id }: Player): readonly Said[] {
    return this._private.get(id) ?? [];
  }

  /** A text that no robot has just said, if there is one. */
  fresh(texts: readonly string[]): string {
    const left = texts.filter((text) => !this._lately.includes(text));
    const text = oneOf(left.length ? left : texts);
    this._lately = [...this._lately, text].slice(-FRESH);
    return text;
  }

  /** A robot's line in its guild. */
  inGuild(player: Player, robot: Person, text: string, time = player.now): Said {
    return { ...this.from(player, robot), ...said(GUILD, text, time) };
  }

  /** A player's deed that all hear of, also one from another server. It may still be on their screen: that comes first. */
  celebrate(who: Player, nID: number, about: Int64, BoardItems?: Answer<'2.28'>['BoardItems']): void {
    const deed = { nID, nParam: [who.id, about], szNames: [who.name], BoardItems };
    this._plan(who, (player) => this._spread(player, deed));
  }

  /** Once a day. */
  announce(player: Player, nID: number): void {
    if (this._begun.get(nID) === player.today) return;
    this._begun.set(nID, player.today);
    this._spread(player, { nID });
  }

  tell(line: Said, listeners: readonly Player[]): void {
    if (line.btChatType !== PRIVATE && line.btChatType !== GUILD) this._keep(line);
    for (const each of listeners) {
      if (line.btChatType === PRIVATE) this._keepFor(each, line);
      if (line.btChatType !== PRIVATE || each.isOnline) each.send('2.9', readBy(each, line));
    }
  }

  /** One of the company may have something to say to it. */
  heard(speaker: Player, channel: number, company: readonly Person[], listeners: readonly Player[]): void {
    if (randomBelow(HEARD)) return;
    this._plan(speaker, (player) => this._say(player, oneOf(company), channel, this.fresh(ANSWERS), listeners));
  }

  /** The robot answers in private. */
  whispered(speaker: Player, robot: Person): void {
    this._plan(speaker, (player) => {
      const line = {
        ...said(PRIVATE, this.fresh(WHISPERS), player.now),
        dwDestOnlyId: speaker.id,
        szTargetName: speaker.name,
      };
      this.tell({ ...this.from(player, robot), ...line }, [speaker]);
    });
  }

  /** Whoever hears the clock first tells all. */
  tick(player: Player): void {
    const { now } = player;
    if (now === this._ticked) return;
    this._ticked = now;
    const due = this._plans.filter(({ at }) => at <= now);
    this._plans = this._plans.filter(({ at }) => at > now);
    for (const { act } of due) act(player);
    if (now < this._nextSaying) return;
    this._nextSaying = now + PAUSE + randomBelow(MORE_PAUSE);
    if (randomBelow(NEWS)) this._say(player, oneOf(player.robots), WORLD, this.fresh(SAYINGS));
    else this._announce(player);
  }

  /** A long talk pushes out its own older lines, none that waits from somebody else. */
  private _keepFor(reader: Player, line: Said): void {
    const lines = [...this.privateLines(reader), line];
    const talk = lines.filter((each) => otherOf(reader, each) === otherOf(reader, line));
    const gone = talk.length > KEPT ? talk[0] : null;
    this._private.set(
      reader.id,
      lines.filter((each) => each !== gone),
    );
  }

  private _plan(player: Player, act: (player: Player) => void): void {
    this._plans = [...this._plans, { at: player.now + THINKING + randomBelow(MORE_THINKING), act }];
  }

  private _say(player: Player, robot: Person, channel: number, text: string, listeners = player.players): void {
    this.tell({ ...this.from(player, robot), ...said(channel, text, player.now) }, listeners);
  }

  /** One of these deeds. */
  private _announce(player: Player, time = player.now): void {
    const { robots } = player;
    if (this._deeds.of !== robots) this._deeds = { of: robots, all: deedsOf(player) };
    const deeds = this._deeds.all
      .map((all) => all.filter(({ hero }) => !this._known.has(hero)))
      .filter(({ length }) => length);
    if (deeds.length) {
      const { hero, news } = oneOf(oneOf(deeds));
      this._known.add(hero);
      this._spread(player, news, time);
    } else if (this._known.size) {
      // The first ones are a day old by now.
      this._known.clear();
      this._announce(player, time);
    }
  }

  private _spread(player: Player, deed: Omit<Answer<'2.28'>, 'dwSendTime'>, dwSendTime = player.now): void {
    const news = { ...deed, dwSendTime };
    this.news = [...this.news, news].slice(-KEPT);
    for (const each of player.players) each.send('2.28', news);
  }

  private _keep(line: Said): void {
    const channel = line.btChatType ?? WORLD;
    const lines = this._lines(channel);
    lines.set(channel, [...(lines.get(channel) ?? []), line].slice(-KEPT));
  }
}

/** With whom the reader has this private line. */
const otherOf = ({ id }: Player, { dwDestOnlyId, dwSrcOnlyId }: Said): string =>
  `${`${dwSrcOnlyId}` === `${id}` ? dwDestOnlyId : dwSrcOnlyId}`;

/** Who comes from another server bears its mark. */
export const readBy = (reader: Player, line: Said): Said => ({
  ...line,
  szName: nameFor(reader, { id: line.dwSrcOnlyId ?? 0, name: line.szName ?? '' }),
  ...(line.szTargetName && {
    szTargetName: nameFor(reader, { id: line.dwDestOnlyId ?? 0, name: line.szTargetName }),
  }),
});

export const said = (btChatType: number, szChatMsg: string, dwSendTime: number): Said => ({
  btChatType,
  szChatMsg,
  dwSendTime,
});
