/*
 * Draws one fort of the map from its `FortData` and passes taps on to the map. Parts are found by
 * name through an index that is built on first use. Setting the data fills in picture, names,
 * life, mark and protection, while being chosen or attacked is set separately. All three paths end
 * in the same step, which decides from the visible parts whether the name shows. The names of own
 * teams are refreshed by a call of their own.
 */
import type { Class, Sprite } from '#engine';
import { Box, Ease, Label, List, Picture, ProgressBar, Tween } from '#engine';
import {
  CardTpl,
  MyLogicData,
  nameOfSect,
  SysRef,
  ThreeRealmsInfo,
  ThreeRealmsTools,
  TimerCountMode,
  TimerServer,
  TplTable,
  UITools,
} from '#game';
import type { FortData } from './FortData';
import { FortManager } from './FortManager';
import { colourOf } from './holders';

/** Blades over a fight beat: by so much, in so many ms. */
const BEAT = 1.08;
const BEATING = 600;
/** Ms in which the ring around the chosen fort appears. */
const RING = 160;
/**
 * Colours of a fort's name: held by the player's guild, by another guild, or by nobody.
 */
const OWN = '#3BBF98';
const FOE = '#FF8080';
const FREE = '#EDEEF0';
/** Where the names of own teams stand alone. */
const MIDDLE = 80;
/** Where they stand beside defenders. */
const LEFT = -75;
/** Where they stand beside attackers. */
const RIGHT = 230;

/** A fort on the map: a tap chooses it. */
export class FortBox extends Box<FortData> {
  /**
   * Parts of all depths by name, filled once; children added afterwards are not found.
   */
  private readonly _nodes = new Map<string, Sprite>();
  private readonly _leftCountDown = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[mm]:[ss]', this);

  protected override onAwake(): void {
    super.onAwake();
    this._leftCountDown.timerListener = (rest, text) => this.leftCountDown(rest, text);
    this._node('bg').on('click', this, () => SysRef.threeRealmsMap.clickFortBox(this));
  }

  /** A part anywhere below it. */
  private _node<T extends Sprite = Sprite>(name: string, _type?: Class<T>): T {
    if (!this._nodes.size) this.initNode(this);
    return this._nodes.get(name) as T;
  }

  initNode(node: Sprite): void {
    for (const child of node.children) {
      // The first part met keeps the name, and a parent is met before its children, so a deeper
      // part of the same name cannot be reached.
      if (!this._nodes.has(child.name)) this._nodes.set(child.name, child);
      this.initNode(child);
    }
  }

  set chosen(on: boolean) {
    const ring = this._node('fortSelect');
    ring.visible = on;
    if (on) {
      ring.alpha = 0;
      // `coverBefore` replaces a fade that still runs on the ring, so quick taps do not leave two
      // at work.
      Tween.to(ring, { alpha: 1 }, RING, { coverBefore: true });
    }
    this._showName();
  }

  private _isAttacked = false;
  /** Enemies stand at it, and it is the player's. */
  set attacked(on: boolean) {
    // Repeating the same value must not restart the beat.
    if (on === this._isAttacked) return;
    this._isAttacked = on;
    this._node('clash').visible = on;
    this._beat(BEAT);
    this._showName();
  }

  private _beat(scale: number): void {
    const clash = this._node('clash');
    Tween.clearAll(clash);
    // This ends the chain: each finished tween calls back here, and without an attack or off the
    // stage no new one starts.
    if (!this._isAttacked || !this.onStage) return;
    // The blades swing between the two sizes: after growing to 1.08 they return to 1, then grow
    // again.
    const complete = (): void => this._beat(scale === 1 ? BEAT : 1);
    Tween.to(clash, { scaleX: scale, scaleY: scale }, BEATING, { ease: Ease.sineInOut, complete });
  }

  /** All others fly the pennon of their guild: names of everything would cover the land. */
  private _showName(): void {
    // The visibility of the parts serves as state here, so whoever changes the ring or the home
    // sign has to do that before calling this.
    const isHome = this._node('birthStronghold').visible;
    const isNamed = this._node('fortSelect').visible || this._isAttacked || isHome;
    const sectID = Number(this.dataSource?.info.sectID ?? 0);
    this._node('bg2').visible = this._node('fortName').visible = isNamed;
    this._node('clanNameBg').visible = isNamed && sectID !== 0;
    this._node('pennon').visible = sectID !== 0 && !isHome;
    this._node('cloth', Label).bgColor = colourOf(sectID);
  }

  override set dataSource(fort: FortData) {
    super.dataSource = fort;
    // Without a template nothing is redrawn, and the box keeps its former look.
    if (!fort?.tpl) return;
    const { fortId, info, mark, tpl } = fort;
    // The defaults serve a fort that the server has not told of yet: full life by its template, no
    // protection, no holder.
    const { lifeValue = tpl.fortLife, protectEndTime = 0, sectID = 0, sectName = '' } = info;
    const full = ThreeRealmsTools.affectViewBySeasonId('fortLifeValue', { tpl });
    // Guild id 0 means no holder. Without the first test a player whose own guild id is 0 would
    // own every free fort.
    const isOwn = Number(sectID) !== 0 && Number(sectID) === ThreeRealmsInfo.clanID;
    const colour = isOwn ? OWN : Number(sectID) ? FOE : FREE;
    this._node('bg', Picture).skin = `ui/threeRealms/${tpl.fortImg}.png`;
    this._write('fortName', tpl.fortName);
    this._node('fortName', Label).color = colour;
    this._write('clanName', sectName && nameOfSect(sectName, sectID));
    const isWhole = lifeValue >= full;
    // A full life of 0 would divide by zero, so the bar counts as filled. Life 300 of 400 gives
    // 0.75, and the bar shows as long as something is missing.
    this._node('progBar', ProgressBar).value = full ? lifeValue / full : 1;
    this._node('progBar').visible = !isWhole;
    const markType = this._node('markType');
    markType.visible = !!mark?.markType;
    if (mark?.markType) UITools.showViewSwitcherByName(markType, `${mark.markType}`);
    this._node('birthStronghold').visible = isOwn && SysRef.threeRealmsMap.birthFort === fortId;
    this._showName();
    const alone = this._node('seasonBoxShow');
    alone.visible = ThreeRealmsTools.isAloneFort(fortId);
    // Both times are in seconds and the countdown takes ms: an end at 130 with the server at 100
    // gives 30000. An end that has passed, or the default 0, gives no positive rest and stops the
    // countdown.
    this._protect(1000 * (protectEndTime - MyLogicData.data.srvSysSec));
  }

  private _protect(ms: number): void {
    this._node('boxEff').visible = ms > 0;
    if (ms > 0) this._leftCountDown.startCount(ms);
    else this._leftCountDown.stopCount();
  }

  leftCountDown(rest: number, text: string): void {
    this._write('progVal', text);
    this._node('boxEff').visible = rest > 0;
  }

  /** The names of own teams at the fort, beside those whom they stand with. */
  refreshListTeam(): void {
    const fort = this.dataSource;
    if (!fort) return;
    const manager = FortManager.getMe();
    const names: { readonly name: string }[] = [];
    let x = MIDDLE;
    for (const [onlyId, fortId] of manager.getMyFortDic()) {
      const captain = fortId === fort.fortId && manager.getRoleDicByOnlyId(onlyId)?.captain;
      const side = fort.rolesLeft.has(onlyId) ? LEFT : fort.rolesRight.has(onlyId) ? RIGHT : null;
      // Own teams that still march here are listed under this fort too, but stand at neither side,
      // so they are left out.
      if (!captain || side === null) continue;
      const row = TplTable.getTbl(CardTpl).getTplInfo(captain.cardID);
      ThreeRealmsTools.logErrorByTpl(row, 'logErrorByTpl_FortBox');
      names.push({ name: row?.name ?? '' });
      // The list has a single position, so with several teams the last one named decides the side.
      x = side;
    }
    const list = this._node('listTeam', List);
    list.x = x;
    list.visible = names.length > 0;
    list.array = names;
  }

  private _write(name: string, text: string): void {
    this._node(name, Label).text = text;
  }
}
