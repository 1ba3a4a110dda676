import type { Sprite } from '#engine';
import { Box } from '#engine';
import type { ManagerBase } from '#game';
import { MyLogicData, ResGetTools, SkEffect, TplTable } from '#game';
import { BottomViewScaleButton } from '#src/customUI/BottomViewScaleButton';
import { BtnPosTpl } from './BtnPosTpl';
import { bindDoor, dotId, iconDots } from './cityDots';
import { neighbours } from './neighbours';
import { openPanel } from './openPanel';

interface Entry {
  /** Who asks for it now. */
  readonly senders: Set<ManagerBase>;
  sprite: Sprite | null;
  /** The box it stands in; null where it stands free. */
  attach: Box | null;
}

const HIGHLIGHT = '10005';

/** The buttons at the side of the city that features ask for. One shows while anyone does, to players who have come far enough. */
export class CityEntries {
  private readonly _btnDic = new Map<number, Entry>();
  /** Never on the stage: hidden buttons wait here. */
  private readonly _hideBox = new Box();
  /** Whether buttons that come now are news to the player: they shine until they are tapped. */
  tellsNews = false;
  private readonly _showingEff = new Map<number, boolean>();
  /** Where the buttons stand; null until the city is built. */
  private _box: Box | null = null;

  /** `changed` hears when buttons come or go. */
  constructor(private readonly _changed: () => void) {}

  /** The city stands: all that was asked for gets its button. */
  build(box: Box): void {
    this._box = box;
    for (const btnID of this._btnDic.keys()) this._make(btnID);
  }

  bindSprite(btnID: number, sprite: Sprite, attach: Box | null): void {
    if (!BtnPosTpl.isInVersion(btnID)) {
      sprite.visible = false;
      return;
    }
    const row = rowOf(btnID);
    sprite.tag = `${row?.order ?? btnID}`;
    sprite.name = row?.name ?? '';
    Object.assign(this._entryOf(btnID), { sprite, attach });
    this._render(btnID);
  }

  setBtnState(btnID: number, show: boolean, sender: ManagerBase): void {
    const { senders, sprite } = this._entryOf(btnID);
    if (senders.has(sender) === show) return;
    if (show) senders.add(sender);
    else senders.delete(sender);
    if (!sprite) this._make(btnID);
    else if (this._render(btnID)) this._changed();
  }

  levelOf(btnID: number): number {
    return rowOf(btnID)?.level ?? 0;
  }

  refreshBox(): void {
    for (const btnID of this._btnDic.keys()) this._render(btnID);
    this.renderBtnEff();
  }

  /** False when the button of that name is not one of these. */
  setEndTime(buttonName: string, text: string): boolean {
    const button = [...this._btnDic.values()].find(({ sprite }) => sprite?.name === buttonName)?.sprite;
    if (!(button instanceof BottomViewScaleButton)) return false;
    button.textTimeLabel.text = text;
    return true;
  }

  /** Lets a button shine, or no longer. */
  highlight(btnID: number, show: boolean): void {
    this._showingEff.set(btnID, show);
    this.renderBtnEff();
  }

  renderBtnEff(): void {
    for (const [btnID, show] of this._showingEff) {
      const sprite = this._btnDic.get(btnID)?.sprite;
      if (!sprite?.visible) continue;
      const last = sprite.children.at(-1);
      const shines = last instanceof SkEffect;
      if (show && !shines) ResGetTools.playSkEffect(sprite, HIGHLIGHT, 'start', true);
      else if (!show && shines) last.destroy();
    }
  }

  private _entryOf(btnID: number): Entry {
    const entry = this._btnDic.get(btnID) ?? { senders: new Set(), sprite: null, attach: null };
    this._btnDic.set(btnID, entry);
    return entry;
  }

  /** Entries with an icon frame have their button there. */
  private _make(btnID: number): void {
    const row = rowOf(btnID);
    const { sprite, senders } = this._entryOf(btnID);
    if (!this._box || !row || sprite || !senders.size || hasFrame(row)) return;
    const button = new BottomViewScaleButton(`icon/${row.btnSource}.png`);
    button.textLabel.text = row.btnText;
    const dot = iconDots[btnID] ? dotId(iconDots[btnID]) : ownDot(senders);
    if (dot) bindDoor(button, button.redImg, dot);
    button.on('click', this, () => {
      this.highlight(btnID, false);
      const closed = [...senders].filter(({ uiClass, isOpen }) => uiClass && !isOpen);
      // A window that has others as its pages opens at the first of them.
      // Some lead out of the game, and have none.
      openPanel(closed.findLast(({ master }) => !master) ?? closed.at(-1) ?? [...senders].at(-1) ?? null);
    });
    this.bindSprite(btnID, button, this._box);
    this._changed();
  }

  /** True when the button came or went. */
  private _render(btnID: number): boolean {
    const { senders, sprite, attach } = this._entryOf(btnID);
    if (!sprite) return false;
    const { level = 0, vip = 0 } = rowOf(btnID) ?? {};
    const isAsked = [...senders].some(({ isShut }) => !isShut);
    const shows = isAsked && MyLogicData.getLevel() >= level && MyLogicData.VipLev >= vip;
    if (shows === sprite.visible && (!attach || sprite.parent === (shows ? attach : this._hideBox))) return false;
    sprite.visible = shows;
    if (shows && this.tellsNews) this.highlight(btnID, true);
    if (!attach) return true;
    if (!shows) this._hideBox.addChild(sprite);
    else if (sprite.parent !== attach) {
      const next = attach.children.findIndex(({ tag }) => Number(tag) > btnID);
      attach.addChildAt(sprite, next < 0 ? attach.children.length : next);
    }
    return true;
  }
}

const rowOf = (btnID: number): BtnPosTpl | null => TplTable.getTbl(BtnPosTpl).getTplInfo(btnID);

/** Windows name theirs as `RdType`. */
function ownDot(senders: Iterable<ManagerBase>): number {
  for (const sender of senders) if ('RdType' in sender) return Number(sender.RdType);
  return 0;
}

const hasFrame = ({ id, includeFun }: BtnPosTpl): boolean =>
  includeFun !== '' ||
  !!neighbours.bottomViewManager?.bottomViewArr?.some(
    ({ mainIconData, subBtnInfo }) =>
      mainIconData.tpl?.id === id && (mainIconData.isDirectlyBind || subBtnInfo.length > 0),
  );
