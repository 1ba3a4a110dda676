/*
 * Draws one floor event as an icon swaying over its shadow and decides what a tap on it does. The
 * event's itemid picks the table row, the icon and the branch taken on a tap: four kinds open a
 * panel that asks the player something, and the others are requested at once through take(). The
 * swaying renews itself until destroy() ends it.
 */
import { create, Picture, Tween } from '#engine';
import { ItemTpl, ScaleButton, TplTable } from '#game';
import type { stFdlEvent } from '#netData';
import { FRiftEventType } from './crawlRules';
import { FRiftBoxPanel } from './FRiftBoxPanel';
import { FRiftEventTpl } from './FRiftEventTpl';
import { FRiftGamePanel } from './FRiftGamePanel';
import { FRiftMythEventPanel } from './FRiftMythEventPanel';
import { FRiftQuestPanel } from './FRiftQuestPanel';
import { getEvent } from './getEvent';

/**
 * The middle of the grid within its parent. The top left corner follows from it: 92 - 57 = 35 and
 * 80 - 56 = 24.
 */
const X = 92;
const Y = 80;
const WIDTH = 114;
const HEIGHT = 112;
const SIDE = 90;
/** How far it sways. */
const RISE = 20;
/** Ms in which it does. */
const SWAY = 1000;

/** Something that lies on a place of the floor. */
export class EventGrid extends ScaleButton {
  /**
   * Centred across the grid, as (114 - 90) / 2 = 12. The y of 4 is the resting height to which
   * _rise() returns.
   */
  private readonly _icon = create(Picture, { x: 12, y: 4, width: SIDE, height: SIDE });

  constructor(
    private readonly _subID: number,
    private readonly _eventIndex: number,
    private readonly _event: Pick<stFdlEvent, 'info' | 'parm1'>,
  ) {
    super();
    Object.assign(this, { x: X - WIDTH / 2, y: Y - HEIGHT / 2, width: WIDTH, height: HEIGHT });
    this.addChild(create(Picture, { skin: 'ui/code/touying.png', x: 45, y: 90, anchorX: 0.5, anchorY: 0.5 }));
    this._icon.skin = `icon/${this._iconName}.png`;
    this.addChild(this._icon);
    this._rise();
    this.on('click', this, this._trigger);
  }

  static readonly getEvent = getEvent;

  /** It comes along without a tap. */
  get isAuto(): boolean {
    return this._row?.auto === 1;
  }

  take(): void {
    getEvent(this._subID, this._eventIndex);
  }

  override destroy(): void {
    // Has to come before the icon goes, since the end of each sway starts the next one and would
    // keep moving a destroyed node.
    Tween.clearAll(this._icon);
    super.destroy();
  }

  private get _type(): number {
    // An event without info counts as NONE, and a tap on it does nothing.
    return this._event.info?.itemid ?? FRiftEventType.NONE;
  }
  private get _row(): FRiftEventTpl | null {
    return TplTable.getTbl(FRiftEventTpl).getTplInfo(this._type);
  }
  private get _iconName(): string {
    // For a thing to pick up, parm1 is the item's id and its own icon is shown; if that item is
    // unknown, the icon of the event kind stands in.
    const item = this._type === FRiftEventType.PICK ? ItemTpl.queryByID(this._event.parm1)?.icon : undefined;
    return item ?? this._row?.icon ?? '';
  }

  private _trigger(): void {
    const { _event: event, _eventIndex: index, _subID: subID, _type: type } = this;
    const { BOX, GAME, MYTH_EVENT, NONE, QUESTION } = FRiftEventType;
    if (type === NONE) return;
    if (type === QUESTION) FRiftQuestPanel.getMe().showQuest(subID, index, event.parm1);
    else if (type === MYTH_EVENT) FRiftMythEventPanel.getMe().showEvent(subID, index, event.parm1);
    else if (type === BOX) FRiftBoxPanel.getMe().showBox(subID, index);
    else if (type === GAME) FRiftGamePanel.getMe().showGame(subID, index);
    else this.take();
  }

  private _rise(): void {
    // Up from 4 to -16 in one second, back in another, then the same again.
    const back = (): void => void Tween.to(this._icon, { y: 4 }, SWAY, { complete: () => this._rise() });
    Tween.to(this._icon, { y: 4 - RISE }, SWAY, { complete: back });
  }
}
