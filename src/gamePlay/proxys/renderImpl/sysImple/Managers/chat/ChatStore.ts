import type { Int64 } from '#netData';
import type { ChatLine } from './ChatLine';
import { ChatType } from './ChatType';

/** What players can change about themselves. */
export type Look = Pick<ChatLine, 'headId' | 'headframeid' | 'szName'>;

/** The latest lines of each channel. */
export class ChatStore {
  private readonly _channels = new Map<number, ChatLine[]>();
  /** Silenced by the server. */
  private readonly _banned = new Set<string>();
  /** On the player's own list. */
  private _blocked: ReadonlySet<string> = new Set();

  constructor(private readonly _maxMsgNum: number) {}

  saveMsg(channel: number, line: ChatLine): void {
    const lines = this._of(channel);
    const before = line.assistInfo?.length
      ? lines.findIndex((each) => !each.szChatMsg && isSame(each.dwSrcOnlyId, line.dwSrcOnlyId))
      : -1;
    if (before >= 0) lines[before] = line;
    else lines.push(line);
    if (lines.length > this._maxMsgNum) lines.splice(0, lines.length - this._maxMsgNum);
  }

  /** Whether the same player said the same there in the same second. */
  has(channel: number, { dwSendTime, dwSrcOnlyId, szChatMsg }: ChatLine): boolean {
    return this._of(channel).some(
      (each) => each.dwSendTime === dwSendTime && each.szChatMsg === szChatMsg && isSame(each.dwSrcOnlyId, dwSrcOnlyId),
    );
  }

  /** In the order in which they were written. Of requests for help only those that are open: with `assist` until they are claimed, else until others have helped `assistNum` times. */
  getMsgOfType(channel: number, assistNum = Number.POSITIVE_INFINITY, assist = false): readonly ChatLine[] {
    const lines = this._of(channel).sort((a, b) => a.dwSendTime - b.dwSendTime);
    if (channel !== ChatType.GUILD) return lines;
    return lines.filter(({ becount = 0, isget }) => (assist ? !isget : becount < assistNum));
  }

  /** Of all channels. */
  get latest(): readonly ChatLine[] {
    return [...this._channels.values()].flat().sort((a, b) => a.dwSendTime - b.dwSendTime);
  }

  /** Forgets the requests for help that are not among these. */
  keepRequests(open: readonly ChatLine[]): void {
    const lines = this._of(ChatType.GUILD);
    this._channels.set(
      ChatType.GUILD,
      lines.filter((line) => !line.assistInfo || open.some((each) => isSame(each.dwSrcOnlyId, line.dwSrcOnlyId))),
    );
  }

  /** The player has gone elsewhere. */
  forget(channel: number): void {
    this._channels.delete(channel);
  }

  ban(playerId: Int64): void {
    this._banned.add(`${playerId}`);
    this._dropBlocked();
  }

  /** These and no others are on the player's list. */
  block(playerIds: readonly Int64[]): void {
    this._blocked = new Set(playerIds.map(String));
    this._dropBlocked();
  }

  isBlocked(playerId: Int64): boolean {
    return this._banned.has(`${playerId}`) || this._blocked.has(`${playerId}`);
  }

  /** The player looks and is called like that from now on, in older lines of all channels, too. */
  updateLook(playerId: Int64, look: Look): void {
    for (const lines of this._channels.values())
      lines.forEach((line, i) => {
        if (isSame(line.dwSrcOnlyId, playerId)) lines[i] = { ...line, ...look };
      });
  }

  private _of(channel: number): ChatLine[] {
    const lines = this._channels.get(channel) ?? [];
    this._channels.set(channel, lines);
    return lines;
  }

  private _dropBlocked(): void {
    for (const [channel, lines] of this._channels)
      this._channels.set(
        channel,
        lines.filter(({ dwSrcOnlyId }) => !this.isBlocked(dwSrcOnlyId)),
      );
  }
}

export const isSameLook = (a: Look, b: Look): boolean =>
  a.headId === b.headId && a.headframeid === b.headframeid && a.szName === b.szName;

const isSame = (a: Int64, b: Int64): boolean => `${a}` === `${b}`;
