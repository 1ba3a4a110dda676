/*
 * Runs one climb on screen, while the server decides every fight and pickup. A full openPanel
 * draws both towers from the table row and the last state, and fills a list of drop targets.
 * Letting the hero go looks up the target under it, whose action sends a request and locks the
 * hero until the reply. Replies redraw single floors from the state that 28.171 has brought
 * meanwhile, then free the hero or hand over to the result panel. Closing this panel gives the
 * climb up on the server.
 */
import type { Sprite } from '#engine';
import { Rectangle, Tween, timer } from '#engine';
import type { Reply } from '#game';
import {
  ItemTpl,
  ManagerBase,
  ModelBox,
  MonsterTpl,
  neighboursOf,
  ResGetTools,
  SendMsgTools,
  SysRef,
  TplTable,
  UIStage,
} from '#game';
import { zhangjian2UI } from '#views';
import type { BattleSwordFloorBox, FloorFace } from './BattleSwordFloorBox';
import { BattleSwordRwdPanel } from './BattleSwordRwdPanel';
import { BattleSwordTpl } from './BattleSwordTpl';
import type { Climb } from './mayEnter';
import { TowerResult } from './TowerResult';

const HERO = 1006;
const HOW_TO = 3042;
const STRONGER = '1236';
const FLOOR_WIDTH = 266;
const FLOOR_HEIGHT = 130;
/** Where both towers stand. */
const OWN_X = 36;
const FOE_X = 448;
/**
 * The lower edge of both towers; y grows downwards, so floors are counted up by subtracting from
 * it.
 */
const GROUND = 1226;
/** Ms of the hero's stroke. */
const STROKE = 520;
/** Ms of the way home. */
const HOME = 260;

/**
 * A place where the hero can be dropped. When `act` returns true it has locked the hero, and a
 * reply must release it; false sends the hero home at once.
 */
interface Floor {
  readonly rect: Rectangle;
  /** What the hero can do there; false when there is nothing. */
  readonly act: () => boolean;
}

/** Ms after the game in which the main task's guide goes on. */
const GUIDE_LATER = 1000;

const neighbours = neighboursOf<{
  readonly guideManager?: { pushGuide(id: number): void };
  readonly mainTaskManager?: { checkGuide(): void };
}>();
/**
 * Gives 0 for an unknown monster, and a floor hides its figure at 0.
 */
const modelOf = (monster: number): number => TplTable.getTbl(MonsterTpl).getTplInfo(monster)?.sceneModel ?? 0;

/** Two towers: the hero is dragged from floor to floor, and takes the strength of whoever is beaten. */
export class BattleSwordGamePanel extends ManagerBase<zhangjian2UI> {
  private _info: Climb | null = null;
  /**
   * The row that the floors were drawn from; the item lookups read it until the next render.
   */
  private _tpl: BattleSwordTpl | null = null;
  /**
   * Own floors come first, from the lowest up, then the guards, then the boss. renderPanel counts
   * on this order to find the hero's floor.
   */
  private _selfPointArr: Floor[] = [];
  private _playerPos = { x: 0, y: 0 };
  /** A stroke or its answer is awaited: the hero stays. */
  private _isBusy = false;

  constructor() {
    super(zhangjian2UI);
  }

  protected override initManager(): void {
    this.followOpen({
      '2.47': this._cameBack,
      '28.173': this._fought,
      '28.174': this._ended,
      '28.175': this._picked,
      '28.176': this.closeMe,
    });
  }

  /** The climb goes on from where the server has it. Where it has none, it begins anew. */
  private _cameBack(): void {
    const { level_challenge: level = 0, monsters = [], stage_challenge: stage = 0 } = this._info ?? {};
    // The climb is over once the result shows, so there is nothing to restore behind it.
    if (BattleSwordRwdPanel.getMe().isOpen) return;
    // A stroke still under way would otherwise send its question after the floors are redrawn, or
    // into a climb begun anew.
    timer.clear(this, this._ask);
    // Beaten guards stay in the array as false, so an empty one means that the server has no
    // climb.
    if (monsters.length) this.renderPanel();
    else this.sendRpcNotice('28.172', { level, stage });
  }

  /** With `isRefresh` the stage goes on, and its floors change one by one. */
  openPanel(info: Climb, isRefresh = false): void {
    this._info = info;
    // The result panel starts another stage without closing this one, so an open panel is redrawn
    // in place. A closed one is drawn by afterOpen.
    if (!isRefresh && this.isOpen) this.renderPanel();
    else if (!isRefresh) this.openMe();
    else {
      // After a victory this state holds the stage that is open next, which the result's button
      // for going on reads.
      BattleSwordRwdPanel.getMe().info = info;
      // At its end the hero keeps what it has.
      if (this.isOpen && info.monsters.length) this._showPower();
    }
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFriend(this, SysRef.battleSword);
    _ui.boxZhu.on('mousedown', this, () => {
      if (this._isBusy) return;
      // The way home may still be running, and would pull the hero against the drag.
      Tween.clearAll(_ui.boxZhu);
      // The height is 1226 - 200 = 1026, so the area reaches from y 100 to 1126. Its width leaves
      // out the hero's own, because the hero's position is that of its left edge.
      _ui.boxZhu.startDrag({ area: new Rectangle(0, 100, _ui.width - _ui.boxZhu.width, GROUND - 200) });
    });
    _ui.boxZhu.on('dragend', this, this.moveOut);
    _ui.boxModel.getComponent(ModelBox).show(HERO);
    // New players may have come another way.
    _ui.btnClose.on('click', this, () => SysRef.battleSword.openMe());
  }

  override get outlastsLine(): boolean {
    return true;
  }

  protected override afterOpen(): void {
    super.afterOpen();
    // Reopening within a second of closing must not let the main task's guide break into the
    // climb.
    timer.clear(this, this._checkGuide);
    this.renderPanel();
    const { level_limite, stage_limite } = this._info ?? {};
    // A limit of 1-1 means that no stage has been won yet.
    if (level_limite === 1 && stage_limite === 1) neighbours.guideManager?.pushGuide(HOW_TO);
  }

  protected override afterClose(): void {
    super.afterClose();
    // A stroke cut short by closing must not ask about a fight that is given up in the next lines.
    timer.clear(this, this._ask);
    this._ui.boxZhu.stopDrag();
    if (this._info) this.sendRpcNotice('28.176', {});
    timer.once(GUIDE_LATER, this, this._checkGuide);
  }

  private _checkGuide(): void {
    neighbours.mainTaskManager?.checkGuide();
  }

  private get _own(): BattleSwordFloorBox[] {
    const { self0, self1, self2, self3 } = this._ui;
    return [self0, self1, self2, self3];
  }
  /**
   * From the lowest up. Living guards fill these from the start, so at most seven can be shown.
   */
  private get _foes(): BattleSwordFloorBox[] {
    const { foe0, foe1, foe2, foe3, foe4, foe5, foe6 } = this._ui;
    return [foe0, foe1, foe2, foe3, foe4, foe5, foe6];
  }

  private renderPanel(): void {
    const { level_challenge = 1, stage_challenge = 1 } = this._info ?? {};
    const tpl = BattleSwordTpl.find(level_challenge, stage_challenge);
    this._tpl = tpl;
    if (!tpl) return;
    const { _ui } = this;
    // Also drops the wait for an answer that was lost with the line.
    this._isBusy = false;
    this._selfPointArr = [];
    _ui.labHint.visible = level_challenge === 1 && stage_challenge === 1;
    _ui.labStage.text = `${level_challenge}-${stage_challenge}`;
    this._calculatePositions(tpl);
    this._createTargetFloors(tpl);
    this._showPower();
    // `pos` counts from 1: a hero on floor 2 stands at entry 1. It must not exceed the number of
    // own floors, or the entry would belong to the other tower.
    const { rect } = this._selfPointArr[tpl.pos - 1];
    this._playerPos = standOn(rect, _ui.boxZhu);
    Object.assign(_ui.boxZhu, this._playerPos);
  }

  /** The tower on the left: things appear on its floors. */
  private _calculatePositions(tpl: BattleSwordTpl): void {
    const { _ui } = this;
    for (const [k, floor] of this._own.entries()) {
      floor.visible = k < tpl.selfFloorNum;
      if (!floor.visible) continue;
      const rect = placeOf(OWN_X, k);
      Object.assign(floor, { x: rect.x, y: rect.y });
      // The table counts floors from 1, the boxes from 0.
      this._selfPointArr.push({ rect, act: () => this._pickFrom(k + 1) });
    }
    // With 3 floors the tower ends at 1226 - 390 = 836; the roof's lower edge lies at 866, 30 into
    // the top floor.
    _ui.imgSelfTop.y = GROUND - FLOOR_HEIGHT * tpl.selfFloorNum - _ui.imgSelfTop.height + 30;
    this._showItems();
  }

  /**
   * Runs again after every victory and pickup, as a victory can bring an item out and a pickup
   * clears its floor. Floors without an item get the bare face, which wipes the old picture.
   */
  private _showItems(): void {
    for (const [k, floor] of this._own.entries()) {
      const item = this._itemOn(k + 1);
      const [id, fight] = item === null ? [] : this._tpl!.item[item];
      const face: FloorFace = { bg: 'youfangtalou' };
      floor.dataSource = id ? { ...face, ctn: `${ItemTpl.queryByID(id)?.icon}.png`, fight } : face;
    }
  }

  /** The slot of what lies on a floor now. */
  private _itemOn(floor: number): number | null {
    const { items = [], monster_already_die_num: kills = 0 } = this._info ?? {};
    const { item = [], time = [] } = this._tpl ?? {};
    // An item shows when its floor matches, nobody has taken it and enough guards have fallen.
    // With the item [4, 5, 1] and the time 1, floor 1 is empty at 0 kills and gives slot 0 at 1
    // kill. Slot 0 is valid, so callers compare with null.
    const slot = item.findIndex(([, , at], j) => at === floor && items[j] && kills >= time[j]);
    return slot < 0 ? null : slot;
  }

  /** The tower on the right: whoever still stands, and the boss on top. */
  private _createTargetFloors(tpl: BattleSwordTpl): void {
    const { _ui } = this;
    // Keeps each guard's place in the row, which the server expects. With monsters [true, false,
    // true], the guards 0 and 2 stand on the floors 0 and 1.
    const living = tpl.monster.flatMap((monster, index) => (this._info?.monsters[index] ? [{ monster, index }] : []));
    for (const [n, floor] of this._foes.entries()) {
      floor.visible = n < living.length;
      if (!floor.visible) continue;
      const { index, monster } = living[n];
      const rect = placeOf(FOE_X, n);
      Object.assign(floor, { x: rect.x, y: rect.y, tag: index });
      floor.dataSource = { bg: 'di_gezi', model: modelOf(monster[0]), fight: monster[1] };
      this._selfPointArr.push({ rect, act: () => this._strike(rect, index) });
    }
    const [boss, fight] = tpl.boss[0];
    // The boss stands right above the living: with two of them its floor is the third, at y 836.
    const rect = placeOf(FOE_X, living.length);
    Object.assign(_ui.bossBox, { x: rect.x, y: rect.y });
    _ui.bossModel.getComponent(ModelBox).show(modelOf(boss));
    _ui.bossFight.text = `${fight}`;
    this._selfPointArr.push({ rect, act: () => this._strike(rect, null) });
  }

  private _showPower(): void {
    this._ui.labFight.text = `${this._info?.player_power ?? 0}`;
  }

  /** The hero was let go: does what there is to do on that floor, or goes home. */
  private moveOut(): void {
    if (!this.isOpen || this._isBusy) return;
    const { height, width, x, y } = this._ui.boxZhu;
    // The hero's centre decides, not the pointer. Own floors span x 36 to 302 and the others 448
    // to 714, so a drop in the gap between them finds nothing.
    const floor = this._selfPointArr.find(({ rect }) => rect.contains(x + width / 2, y + height / 2));
    if (!floor?.act()) this._goHome();
  }

  private _goHome(): void {
    Tween.to(this._ui.boxZhu, this._playerPos, HOME);
  }

  private _pickFrom(floor: number): boolean {
    const index = this._itemOn(floor);
    if (index === null) return false;
    this._isBusy = true;
    // The server is told the item's slot, not the floor.
    this.sendRpcNotice('28.175', { index });
    return true;
  }

  /** Without an index it is the boss. */
  private _strike(rect: Rectangle, index: number | null): boolean {
    // A beaten guard's floor stays among the targets until the next render, so the state has to
    // refuse it here.
    if (index !== null && !this._info?.monsters[index]) return false;
    this._isBusy = true;
    const { boxModel, boxZhu } = this._ui;
    // Takes the height from standOn but not the middle: on the right tower x becomes 448 - 4 =
    // 444, at the floor's left edge.
    Object.assign(boxZhu, { ...standOn(rect, boxZhu), x: rect.x - 4 });
    boxModel.getComponent(ModelBox).act('attack');
    // The question waits for the stroke to end. It is scheduled under `_ask` itself, so that
    // closing or a reconnect can cancel it.
    timer.once(STROKE, this, this._ask, [index]);
    return true;
  }

  private _ask(index: number | null): void {
    if (index === null) this.sendRpcNotice('28.174', {});
    else this.sendRpcNotice('28.173', { index });
  }

  private _fought({ index, result }: Reply<'28.173'>): void {
    SendMsgTools.msgByOper('28.173', result);
    if (result === TowerResult.DEFEAT) this._finish(false);
    else if (result === TowerResult.DONE) {
      // Hidden boxes keep the tag of an earlier render, so the tag alone could match the wrong
      // one. The beaten guard's floor stays in place, and the others move down at the next render.
      const floor = this._foes.find(({ tag, visible }) => visible && tag === index);
      if (floor) floor.dataSource = { bg: 'di_gezi', dead: true };
      this._showItems();
      this._grow();
    } else this._release();
  }

  private _picked({ result }: Reply<'28.175'>): void {
    SendMsgTools.msgByOper('28.175', result);
    if (result === TowerResult.DONE) {
      this._showItems();
      this._grow();
    } else this._release();
  }

  /**
   * Here 4 means a first victory, while in the answer to 28.173 the same number means defeat. The
   * two replies must not share their handling.
   */
  private _ended({ result }: Reply<'28.174'>): void {
    SendMsgTools.msgByOper('28.174', result);
    if (result === TowerResult.DONE || result === TowerResult.FIRST) this._finish(true, result === TowerResult.FIRST);
    else if (result === TowerResult.LOST) this._finish(false);
    else this._release();
  }

  private _grow(): void {
    ResGetTools.playSkEffect(this._ui.roleEff, STRONGER);
    this._showPower();
    this._release();
  }

  private _release(): void {
    this._isBusy = false;
    this._goHome();
  }

  /**
   * Leaves `_isBusy` set, so the hero can't be dragged behind the result; the next renderPanel
   * frees it.
   */
  private _finish(isSuc: boolean, isFirst = false): void {
    if (this._info) BattleSwordRwdPanel.getMe().openPanel(this._info, isSuc, isFirst, () => this.closeMe());
  }
}

/** A floor's place; the lowest one is 0. */
const placeOf = (x: number, floor: number): Rectangle =>
  new Rectangle(x, GROUND - FLOOR_HEIGHT * (floor + 1), FLOOR_WIDTH, FLOOR_HEIGHT);

/**
 * Centres a sprite on a floor with its feet on the lower edge. A sprite of 100 by 100 on the
 * lowest own floor gets x 36 + 83 = 119 and y 1096 + 130 - 100 = 1126.
 */
const standOn = (rect: Rectangle, { height, width }: Sprite) => ({
  x: rect.x + (rect.width - width) / 2,
  y: rect.y + rect.height - height,
});
