import { MyLogicData, StrTools } from '#game';
import type { Int64, stCretChat } from '#netData';
import type { talkUI } from '#views';
import type { ChatLine } from './ChatLine';
import type { ChatPartner } from './ChatPartners';
import { ChatPartners } from './ChatPartners';
import { ChatScroll } from './ChatScroll';
import type { ChatStore } from './ChatStore';
import { ChatType } from './ChatType';
import { ReadTalks } from './ReadTalks';

/** Talks between two: who the player has them with, and the one on the screen. */
export class PrivateTalks {
  private readonly _partners = new ChatPartners();
  private readonly _readTalks = new ReadTalks();
  private _chosen: Int64 = 0;
  private _isShown = false;
  private _ui: talkUI | null = null;
  private _lines: ChatScroll | null = null;

  /** `_read` runs when the player has seen what was unread. */
  constructor(
    private readonly _store: ChatStore,
    private readonly _read: () => void,
  ) {}

  /** The panel is there. */
  bind(ui: talkUI): void {
    this._ui = ui;
    this._lines = new ChatScroll(ui.boxPMMsg);
    ui.listPMTargets.on('select', this, this._select);
  }

  get partners(): readonly ChatPartner[] {
    return this._partners.all;
  }

  get unread(): number {
    return this._partners.unread;
  }

  /** Whom the player talks to now. */
  get partner(): ChatPartner | null {
    return this._partners.find(this._chosen);
  }

  add(partner: Omit<ChatPartner, 'unread'>): void {
    const szName = StrTools.nameAtHome(partner.szName, Number(MyLogicData.roleOnlyId));
    if (this._partners.add({ ...partner, szName })) this.refresh();
  }

  /** Nothing of it waits to be read, also after the next start. */
  remove(playerId: Int64): void {
    const last = this._talkWith(playerId).at(-1);
    if (last) this._readTalks.read(playerId, last.dwSendTime);
    this._partners.remove(playerId);
    this.refresh();
  }

  /** What these have said is gone: nothing of it waits to be read. */
  hush(isBlocked: (playerId: Int64) => boolean): void {
    for (const { dwOnlyId } of this.partners) if (isBlocked(dwOnlyId)) this._partners.change(dwOnlyId, { unread: 0 });
    this.refresh();
  }

  choose(playerId: Int64): void {
    this._chosen = playerId;
  }

  show(): void {
    this._isShown = true;
    this.refresh();
  }

  hide(): void {
    this._isShown = false;
    if (this._ui) this._ui.boxPM.visible = this._ui.labNoPartner.visible = false;
  }

  /** The first partner stands in for one who is gone. */
  refresh(): void {
    if (!this._ui || !this._isShown) return;
    const { boxPM, labNoPartner, listPMTargets } = this._ui;
    const [first] = this.partners;
    boxPM.visible = !!first;
    labNoPartner.visible = !first;
    if (!this.partner) this._chosen = first?.dwOnlyId ?? 0;
    this._partners.change(this._chosen, { unread: 0 });
    this._seen();
    listPMTargets.array = this.partners;
    listPMTargets.selectedIndex = this.partners.findIndex(({ dwOnlyId }) => isSame(dwOnlyId, this._chosen));
    this._lines?.show(this._talk);
  }

  /** A line has come, or has gone out. One that a login brings may have been read before. */
  said(line: ChatLine, isRetold: boolean): void {
    const { dwSrcOnlyId, headframeid, headId, nLev: dwLevel, szName, szTargetName } = line;
    const dwOnlyId = otherOf(line);
    const isTheirs = isSame(dwOnlyId, dwSrcOnlyId);
    const looks = isTheirs ? { headId, headframeid, dwLevel } : { headId: 0, headframeid: 0, dwLevel: 0 };
    const partner = { dwOnlyId, szName: isTheirs ? szName : szTargetName, ...looks };
    if (!this._partners.add(partner) && isTheirs) this._partners.change(dwOnlyId, partner);
    if (this._isShown && isSame(dwOnlyId, this._chosen)) {
      // They may be called otherwise by now.
      if (this._ui) this._ui.listPMTargets.array = this.partners;
      this._lines?.changed(() => this._talk);
      this._seen();
      return;
    }
    const { unread = 0 } = this._partners.find(dwOnlyId) ?? {};
    const isKnown = isRetold && this._readTalks.has(dwOnlyId, line.dwSendTime);
    if (isTheirs && !isKnown) this._partners.change(dwOnlyId, { unread: unread + 1 });
    this.refresh();
  }

  private _select(index: number): void {
    const partner = this.partners[index];
    if (!partner || isSame(partner.dwOnlyId, this._chosen)) return;
    this._chosen = partner.dwOnlyId;
    this.refresh();
    this._read();
  }

  private _seen(): void {
    const last = this._talk.at(-1);
    if (last) this._readTalks.read(this._chosen, last.dwSendTime);
  }

  private get _talk(): readonly ChatLine[] {
    return this._talkWith(this._chosen);
  }

  private _talkWith(playerId: Int64): readonly ChatLine[] {
    return this._store.getMsgOfType(ChatType.PRIVATE).filter((line) => isSame(otherOf(line), playerId));
  }
}

const isSame = (a: Int64, b: Int64): boolean => `${a}` === `${b}`;

/** Whoever the player talks to in this line. */
const otherOf = ({ dwDestOnlyId, dwSrcOnlyId }: stCretChat): Int64 =>
  isSame(dwSrcOnlyId, MyLogicData.roleOnlyId) ? dwDestOnlyId : dwSrcOnlyId;
