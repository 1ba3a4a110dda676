import type { Sprite } from '#engine';
import { Box, Tween, timer } from '#engine';
import type { pbStatusChangeDetail } from '#netData';
import { ResGetTools } from '#src/gamePlay/proxys/avatarImpl/ResGetTools';
import { ModelType } from '#src/gamePlay/proxys/avatarImpl/role/ModelType';
import type { RoleBase } from '#src/gamePlay/proxys/avatarImpl/role/RoleBase';
import type { Cret } from '#src/gamePlay/proxys/logicImpl/materias/Cret';
import { StateChange } from '#src/gamePlay/proxys/logicImpl/materias/CretState';
import type { SkillTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/SkillTpl';
import { StatusTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/StatusTpl';
import { ViewSwitcher } from '#src/script/ViewSwitcher';
import { CombatTween } from '#src/simAPI/CombatTween';
import { CardTool } from '../card/cardBase/CardTool';
import { CardCamp } from '../card/type/CardCamp';
import type { CombatSlot } from '../combat/field/CombatSlot';
import { AfterImages } from './AfterImages';
import { Puppets } from './Puppets';
import { SlotHud } from './SlotHud';
import { SlotMoves } from './SlotMoves';
import { triggerEffects } from './slotRules';

/** How much larger than others a boss is among its followers. */
const BOSS = 1.4;
/** How much larger it is alone. */
const LONE_BOSS = 1.8;
/** Names stand above hats, too: in heights of the body. */
const HAT = 1.08;
/** Ms for which a name can be read. */
const NAMED = 2500;
/** Of bodies that stand upright. */
const UPRIGHT = 200;

/** A change of a status, and the skill that brought it. */
export type StatusChange = pbStatusChangeDetail & { tempSkillTpl?: SkillTpl | null };

/** A place on the field: the fighter that stands in it, and its life. It keeps the pace of the battle. */
export class CombatStage extends Box implements CombatSlot {
  /** 0 to 5 on its side. */
  index = -1;
  /** Revivals that are announced and not shown yet. */
  reliveLater = 0;
  private _root: Sprite | null = null;
  private _modelStage: Sprite | null = null;
  private _ground: ViewSwitcher | null = null;
  private _hud: SlotHud | null = null;
  private _home = { rootX: 0, rootY: 0, modelX: 0, scale: 1 };
  private _scale = 1;
  private _isFoe = false;
  private _cret: Cret | null = null;
  private _model: RoleBase | null = null;
  private _showHud = false;
  private _isDead = false;
  /** Statuses that make it immortal. */
  private readonly _risings = new Set<number>();
  private readonly _moves = new SlotMoves(this);
  private readonly _puppets = new Puppets(this);
  private readonly _shadows = new AfterImages(this);

  /** Finds its parts in the scene. Main characters show no life. */
  checkInit(isFoe: boolean, isHero = true): void {
    this._isFoe = isFoe;
    if (this._root) return;
    const root = this.nodes.boxRoot;
    const modelStage = root.nodes.boxModel;
    const hud = root.nodes.boxHud;
    this._root = root;
    this._modelStage = modelStage;
    this._ground = root.nodes.boxModelBG?.getComponent(ViewSwitcher) ?? null;
    this._hud = hud ? new SlotHud(hud, isHero) : null;
    this._home = { rootX: root.x, rootY: root.y, modelX: modelStage.x, scale: modelStage.scaleX };
    this._scale = modelStage.scaleX;
  }

  /** The part that moves. Its x axis points to the enemy. */
  get root(): Sprite {
    return this._root!;
  }
  /** Holds the figure and its effects. */
  get modelStage(): Sprite {
    return this._modelStage!;
  }
  get model(): RoleBase | null {
    return this._model;
  }
  get cret(): Cret | null {
    return this._cret;
  }
  /** It stands on the right. */
  get isFoe(): boolean {
    return this._isFoe;
  }
  /** Before whom it stands; null at home. */
  get movedTo(): CombatStage | null {
    return this._moves.target;
  }
  get movedIndex(): number {
    return this.movedTo?.index ?? -1;
  }
  get moved(): boolean {
    return !!this.movedTo;
  }
  get moving(): boolean {
    return this._moves.moving;
  }
  get origRootX(): number {
    return this._home.rootX;
  }
  get origRootY(): number {
    return this._home.rootY;
  }
  get origModelX(): number {
    return this._home.modelX;
  }
  /** Where the figure stands in its place, and how large it is there. */
  get modelHome(): { readonly x: number; readonly scaleX: number; readonly scaleY: number } {
    return { x: this._home.modelX, scaleX: this._scale, scaleY: this._scale };
  }
  get isRising(): boolean {
    return this._risings.size > 0;
  }

  // --- Who stands here
  attachCret(cret: Cret, hideHud = false): void {
    this.removeCret();
    const row = cret.getTplInfo();
    const model = ModelType.getSceneModel(cret, true);
    this._cret = cret;
    this._model = this.modelStage.addChildAt(model, 0);
    cret.sv('model', model);
    model.doll.on('motionComplete', this, this._toStand);
    this._ground?.changeView(row && 'sign' in row ? `${row.sign}` : '');
    this._showHud = !hideHud;
    if (this._hud) this._hud.visible = !hideHud;
    if (row && CardTool.canRise(row)) this._shadows.start();
    if (hideHud) return;
    this._hud?.renderFighter(cret);
    this.refreshHPNFury(true);
    this.refreshStatusList();
  }

  /** Leaves nothing of the fighter, nor of what was to come. */
  removeCret(): void {
    this._isDead = this._showHud = false;
    this.recoverStagePos();
    this._shadows.stop();
    this._puppets.clear();
    this._risings.clear();
    this._ground?.clearView();
    this.reliveLater = 0;
    if (this._hud) this._hud.visible = false;
    if (this._cret?.model === this._model) this._cret?.sv('model', null);
    this._model?.dispose();
    const { modelStage } = this;
    for (const effect of [...modelStage.children]) effect.destroy();
    CombatTween.clearAll(modelStage);
    this._scale = this._home.scale;
    Object.assign(modelStage, this.modelHome);
    this._hud?.showName('');
    this._cret = null;
    this._model = null;
  }

  /** Makes its fighter larger, with its name above. */
  showBoss(isAlone = false, nameAfter = 0): void {
    const { modelStage, _home } = this;
    // Low bodies are wide: as tall as upright ones they would reach into the other side.
    const more = Math.sqrt(UPRIGHT / (this._model?.bodyHeight || UPRIGHT));
    this._scale = _home.scale * (isAlone ? LONE_BOSS * more : BOSS);
    modelStage.scaleX = modelStage.scaleY = this._scale;
    if (!nameAfter) {
      this._showName();
      return;
    }
    timer.once(nameAfter, this, this._showName);
    timer.once(nameAfter + NAMED, this, this.hideName);
  }

  hideName(): void {
    timer.clear(this, this._showName);
    this._hud?.showName('');
  }

  private _showName(): void {
    const height = HAT * (this._model?.bodyHeight ?? 0) * this.modelStage.scaleY;
    this._hud?.showName(this._cret?.name ?? '', height);
  }

  /** The battle is over: its fighter stays, or lies where it fell, without its life. */
  restCret(lies = false): void {
    this._showHud = this._isDead = false;
    this.recoverStagePos();
    this._puppets.clear();
    this._shadows.stop();
    if (this._hud) this._hud.visible = false;
    if (!this._model || lies) return;
    this._model.dead = false;
    this._model.gotoAndPlay(true, 'idle', true);
  }

  /** A main character enters the battle. */
  enterScene(): void {}

  // --- What it shows
  /** Draws its life; it falls, or comes back. */
  refreshHPNFury(forbidTween = false): void {
    const { _cret, _model, _hud } = this;
    if (!_cret) return;
    _hud?.renderLife(_cret, forbidTween);
    const isDead = _cret.curHP <= 0;
    if (isDead === this._isDead) return;
    this._isDead = isDead;
    this.setOrder();
    if (_hud) _hud.visible = !isDead && this._showHud;
    if (isDead) this._ground?.clearView();
    else {
      this.reliveLater = Math.max(0, this.reliveLater - 1);
      if (_model) Tween.clearAll(_model);
    }
    if (!_model) return;
    _model.dead = isDead;
    _model.gotoAndPlay(!isDead, isDead ? 'die' : 'idle', true);
  }

  playCast(motion: string, isArt = false): void {
    const { _model } = this;
    if (!_model || _model.dead) return;
    this._moves.stepOut(_model.doll.getMotionT(motion), isArt);
    _model.gotoAndPlay(false, motion, true);
  }

  /** A status comes, or lies on it more often. */
  attachStatus(status: StatusChange): void {
    const { _cret } = this;
    const { statusid } = status;
    // Only new ones tell their level.
    const level = status.statuslv || _cret?.states[statusid]?.dwLevel || 1;
    const row = StatusTpl.queryByIDNLevel(statusid, level);
    if (!_cret || !row?.show) return;
    _cret.attachState({ ...status, dwStatusId: statusid, dwLevel: level }, true);
    for (const id of triggerEffects(row.toggleEff)) {
      const effect = ResGetTools.playComBatSkEffect(this.modelStage, id, 'texiao', false, 0, false);
      if (effect && this._isFoe) effect.scaleX = -1;
    }
    if (row.isRise) this._risings.add(statusid);
    this.refreshStatusList();
  }

  deleteStatus(statusId: number): void {
    this._cret?.deleteStatus(statusId, true);
    this._risings.delete(statusId);
    this.refreshStatusList();
  }

  changeStateRound(statusId: number, rounds: number): void {
    const state = this._cret?.states[statusId];
    if (state) state.dwRestRound = rounds;
    this.refreshStatusList();
  }

  /** Also keeps up the look of its camp's immortals. */
  refreshStatusList(): void {
    const { _cret, _hud } = this;
    if (!this._showHud || !_hud) return;
    _hud.renderStates(_cret?.stateArr ?? []);
    const look = CardCamp.getRisingBuffID(_cret?.getTplInfo()?.camp ?? -1);
    if (!_cret || !look) return;
    if (!this.isRising) _cret.deleteStatus(look);
    else if (!_cret.states[look])
      _cret.attachState({ dwStatusId: look, dwLevel: 1, changetype: StateChange.SCT_ADD }, false, false);
  }

  /** A puppet takes the hits of the fighter in `target`. */
  genPuppet(target: CombatStage, status: pbStatusChangeDetail): void {
    this._puppets.send(target, status);
  }

  breakPuppet(status: pbStatusChangeDetail): void {
    this._puppets.break(status);
  }

  // --- Where it is
  /** Goes there after `delay` ms; gives the ms that the way takes, 0 when it stays. */
  move2Target(target: CombatStage, skillTpl: SkillTpl | null, delay = 0): number {
    return this._moves.go(target, skillTpl, delay);
  }

  moveBack(delay: number): number {
    return this._moves.goHome(delay);
  }

  moveFinish(): void {
    this._moves.finish();
  }

  checkDodge(): void {
    this._moves.dodge();
  }

  checkRepulse(distance: number): void {
    this._moves.push(distance);
  }

  /** Moves the root to another layer, at the same place on the screen. */
  changeRootLayer(layer: Sprite): void {
    const { root } = this;
    // Who is still landing, as on slow devices, would land at that place of the other layer.
    if (!this.moved && !this.moving) this.recoverStagePos();
    const { x, y } = (root.parent ?? this).localToLocal(root.x, root.y, layer);
    layer.addChild(root);
    root.x = x;
    root.y = y;
  }

  /** Brings the root back to its own layer and place. */
  recoverStagePos(): void {
    const { root, _home } = this;
    this._moves.reset();
    if (root.parent !== this) this.addChild(root);
    root.x = _home.rootX;
    root.y = _home.rootY;
  }

  /** Nobody stands before those who strike, and the fallen lie below all. */
  setOrder(): void {
    const order = this.moved || this.moving ? 1 : 0;
    // The root may lie in another layer.
    this.zOrder = this.root.zOrder = this._isDead ? -1 : order;
  }

  /** One that was knocked down gets up, too. */
  private _toStand(): void {
    const { _model } = this;
    if (_model && !_model.dead) _model.gotoAndPlay(true, 'idle', true);
  }
}
