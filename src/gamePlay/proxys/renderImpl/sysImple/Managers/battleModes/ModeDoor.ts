import type { Class } from '#engine';
import { Box, Label, List, Picture, RichText, Sprite } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { RDBinder } from '../../RDBinder';
import { SysRef } from '../../SysRef';
import { CardTool } from '../card/cardBase/CardTool';
import { FuncOpenTpl } from '../funcOpen/FuncOpenTpl';
import { ItemTool } from '../item/ItemTool';

/** What a mode has left today: tries of all, or words such as "第86波". */
export type LeftToday = string | { readonly left: number; readonly all: number };

/** A mode in a list. */
export interface Door {
  readonly funID: number;
  readonly picture: string;
  readonly name: string;
  /** Markup. */
  readonly words: string;
  /** "701001_500|206006_1" */
  readonly gifts: string;
  readonly dot?: number;
  readonly today?: LeftToday | null;
  /** Why it is shut for now, such as the days on which it opens. */
  readonly closed?: string;
}

const LAMPS = 6;
const LIGHT = '#EDEEF0';
const DIM = '#B8B9BA';
/** Widths of the sign on a shut door, of its ornament at each end, and between its words. */
const SIGN = 360;
const ORNAMENT = 44;
const SPACE = 14;
const LEVEL = 1388; // &0&级开放
const STAR = 1387; // &0&开放

/** The door to a mode, as `DoorRow` draws it. Lists of other records say in `doorOf` what it shows. */
export class ModeDoor<T = Door> extends Box<T> {
  private _dot = 0;

  override set dataSource(entry: T) {
    super.dataSource = entry;
    if (entry) this._show(this.doorOf(entry));
  }

  protected doorOf(entry: T): Door {
    return entry as Door;
  }

  private _show({ closed = '', dot = 0, funID, gifts, name, picture, today = null, words }: Door): void {
    const { funcopenManager } = SysRef;
    // Whoever waits for a season can look at its page.
    const isUnlocked = funcopenManager.sysAvailable(funID) || funcopenManager.panelCanOpen(funID, false);
    const isOpen = isUnlocked && !closed;
    const tip = this._part('imgTip');
    if (this._dot) RDBinder.releaseRD(tip, this._dot);
    this._dot = isUnlocked ? dot : 0;
    if (this._dot) RDBinder.bindDoor(tip, this._dot);
    else tip.visible = false;
    this._part('imgBg', Picture).skin = picture;
    this._part('labName', Label).text = name;
    this._part('labDesc', RichText).innerHTML = StrTools.formatHTML(words.split('{br}')[0], LIGHT, 20);
    const rewards = this._part('listRwd', List);
    rewards.array = ItemTool.splitAsItems(gifts).map((ctn) => ({ ctn }));
    rewards.gray = !isOpen;
    this._showToday(isOpen ? today : null);
    this._part('imgMask').visible = !isOpen;
    if (!isUnlocked) this._showLocked(funID, name);
    else if (closed) this._showClosed(name, closed);
    this._fitSign();
  }

  /** A door that waits for a level and a day has more to say. */
  private _fitSign(): void {
    const widths = ['labClosed', 'lev', 'day'].map((name) => this._part(name, Label).textWidth).filter(Boolean);
    const words = widths.reduce((sum, width) => sum + SPACE + width, -SPACE);
    this._part('sign').width = Math.max(SIGN, words + 2 * ORNAMENT);
  }

  private _showClosed(name: string, why: string): void {
    this._part('labClosed', Label).text = name;
    this._part('lev', Label).text = why;
    this._part('day', Label).text = '';
    this._part('star').visible = false;
  }

  private _showLocked(funID: number, name: string): void {
    const { getLocalText } = StrTools;
    const { daysOpen = 0, dwOpenLevel = 0, maxStar = 0 } = FuncOpenTpl.queryByID(funID) ?? {};
    const lacksStar = SysRef.cardBagManager.maxStar < maxStar;
    this._part('labClosed', Label).text = name;
    this._part('lev', Label).text = MyLogicData.getLevel() < dwOpenLevel ? getLocalText(LEVEL, [dwOpenLevel]) : '';
    this._part('day', Label).text =
      MyLogicData.data.openSrvDay <= daysOpen ? getLocalText(Texts.OPENS_ON_DAY, [daysOpen + 1]) : '';
    const star = this._part('star', RichText);
    star.visible = lacksStar;
    star.innerHTML = lacksStar
      ? StrTools.formatHTML(getLocalText(STAR, [CardTool.starWords(maxStar), DIM]), DIM, 20)
      : '';
  }

  private _showToday(today: LeftToday | null): void {
    const lamps = this.nodes.listLamp;
    const label = this._part('labToday', Label);
    const { all = 0, left = 0 } = typeof today === 'object' ? (today ?? {}) : {};
    // Whoever has used up their tries may still have something to claim.
    const waits = RDBinder.isWaiting(this._dot);
    lamps.onRender(this, (cell, index) => {
      cell.nodes.lit.visible = index < left;
    });
    lamps.array = all <= LAMPS ? Array.from({ length: all }, (_, i) => i) : [];
    if (typeof today === 'string') label.text = today;
    else if (all === 0) label.text = '';
    else if (left > 0) label.text = `今日余 ${left}`;
    else label.text = waits ? '有礼可领' : '今日已毕';
    label.color = all > 0 && left === 0 && !waits ? DIM : LIGHT;
  }

  private _part(name: string): Sprite;
  private _part<S extends Sprite>(name: string, type: Class<S>): S;
  private _part(name: string, type: Class<Sprite> = Sprite): Sprite {
    return UITools.getFirstChildByName(this, name, type)!;
  }
}
