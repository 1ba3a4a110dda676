/*
 * Lays out all forts on a small sheet and lets the player pick one to travel to. openPanel stores
 * the attacked forts before it opens the window, because initMiniMap then reads them to place the
 * alarms. initMiniMap also rebuilds the roads, the list of guilds and the player's marker, and
 * ends in _choose, which keeps the chosen fort and fills the labels. The button hands that fort to
 * lead, a callback that does nothing until it is set. While the window is open, a change of holder
 * refreshes land, list and labels.
 */
import { Sprite, timer } from '#engine';
import type { SkEffect } from '#game';
import {
  ManagerBase,
  nameOfSect,
  ResGetTools,
  SexType,
  SysRef,
  ThreeRealmsInfo,
  ThreeRealmsTools,
  UIStage,
  UITools,
} from '#game';
import { xianmengditu2UI } from '#views';
import { holders } from './holders';
import { startDrawLine } from './roads';
import { SmallFort } from './SmallFort';

const ALARM = '1405';
/** Its size: the forts around it stay in sight. */
const GLARE = 0.45;
/**
 * Closer than the 60 of the large map: a road 140 long gets ten steps here.
 */
const SPACING = 14;
const SCALE = 0.3;
/** Guilds with a line of their own. */
const SHOWN = 6;
/** The tip of the pin. */
const TIP = { x: 42, y: 102 };

/** All forts at a glance, with an alarm at own ones that are attacked. A tap chooses one, the button leads there. */
export class ThreeRealmsMiniMap extends ManagerBase<xianmengditu2UI> {
  /**
   * Replaced only by openPanel; _choose reads it again at each tap to add that a fort is being
   * fought over.
   */
  private _beAttackArr: readonly number[] = [];
  private readonly _allEffDic = new Map<number, SkEffect>();
  private _pathContainer: Sprite | null = null;
  private _chosen = 0;
  /** Leads the large map to a fort. */
  lead: (fortId: number) => void = () => {};

  constructor() {
    super(xianmengditu2UI);
  }

  protected override initManager(): void {
    // The map hears of it, too: it keeps who holds what.
    this.followOpen({ '5.7': () => timer.callLater(this, this._changed) });
  }

  openPanel(attacked: readonly number[]): void {
    this._beAttackArr = attacked;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    for (const fortId of ThreeRealmsInfo.fortTpl.keys())
      this._cellOf(fortId)?.on('click', this, () => this._choose(fortId));
    this._ui.btnGo.on('click', this, () => {
      this.closeMe();
      this.lead(this._chosen);
    });
  }

  protected override afterOpen(): void {
    this.initMiniMap();
  }

  initMiniMap(): void {
    const { boxHere, boxLand, imgFace, imgMap, listGuild } = this._ui;
    // The cells outlive a round, so effects left from the last one would stay on forts that are no
    // longer attacked, or lie twice on the same fort.
    for (const effect of this._allEffDic.values()) effect.dispose();
    this._allEffDic.clear();
    boxLand.refresh();
    listGuild.array = holders().slice(0, SHOWN);
    for (const [fortId, tpl] of ThreeRealmsInfo.fortTpl) {
      const cell = this._cellOf(fortId);
      if (!cell) continue;
      cell.dataSource = tpl;
      const effect = this._beAttackArr.includes(fortId) ? ResGetTools.playSkEffect(cell, ALARM, 'texiao', true) : null;
      if (!effect) continue;
      effect.scaleX = effect.scaleY = GLARE;
      this._allEffDic.set(fortId, effect);
    }
    this._pathContainer ??= new Sprite();
    this._pathContainer.zOrder = -1;
    this._pathContainer.alpha = 0.5;
    // The sprite is kept between openings; without clearing, the half-transparent roads would be
    // drawn over the old ones and grow darker.
    this._pathContainer.graphics.clear();
    imgMap.addChild(this._pathContainer);
    startDrawLine(this._pathContainer.graphics, [...ThreeRealmsInfo.fortTpl.keys()], SCALE, true, SPACING);
    const home = SysRef.threeRealmsMap.birthFort;
    // Without a home fort x and y stay undefined and the marker is hidden. Otherwise the pin's
    // tip, not its corner, meets the fort: miniPos 200, 300 puts the box at 158, 198.
    const [x, y] = ThreeRealmsInfo.getFortTplById(home)?.miniPos ?? [];
    boxHere.visible = x !== undefined;
    Object.assign(boxHere, { x: (x ?? 0) - TIP.x, y: (y ?? 0) - TIP.y });
    imgFace.skin = SexType.getMyIcon();
    this._choose(this._beAttackArr[0] ?? home);
  }

  /** A fort has a new holder. */
  private _changed(): void {
    // The call comes deferred, so the window may have been closed in the meantime.
    if (!this.isOpen) return;
    this._ui.boxLand.refresh(true);
    this._ui.listGuild.array = holders().slice(0, SHOWN);
    this._choose(this._chosen);
  }

  private _choose(fortId: number): void {
    const { btnGo, imgChosen, labFort, labWho } = this._ui;
    const tpl = ThreeRealmsInfo.getFortTplById(fortId);
    // Kept even for an unknown fort, but then the button is hidden, so lead can't be reached with
    // it by a tap.
    this._chosen = fortId;
    imgChosen.visible = btnGo.visible = !!tpl;
    if (!tpl) return;
    [imgChosen.x, imgChosen.y] = tpl.miniPos;
    labFort.text = tpl.fortName;
    // A fort without a record counts as held by nobody, just like one whose sectID is 0.
    const { sectID = 0, sectName = '' } = ThreeRealmsTools.saveStrongholds.find(({ ID }) => ID === fortId) ?? {};
    const holder = Number(sectID) ? `${nameOfSect(sectName, sectID)}守着` : '还没有人守';
    labWho.text = this._beAttackArr.includes(fortId) ? `${holder}，正在交战` : holder;
  }

  protected override afterClose(): void {
    this._pathContainer?.removeSelf();
  }

  private _cellOf(fortId: number): SmallFort | null {
    return UITools.nodeOf(this._ui, `fort${fortId}`, SmallFort);
  }
}
