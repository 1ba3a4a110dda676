import type { PointerInput } from '#engine';
import { ManagerBase, SysRef, UIStage } from '#game';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { worldMapUI } from '#views';
import { CretType } from '../logicImpl/types/CretType';

/** What shows over the world map: its name, whom the role has turned to, and the way home. */
export class WorldMapManager extends ManagerBase<worldMapUI> {
  static override readonly FUN_ID = 69100100;

  constructor() {
    super(worldMapUI);
  }

  protected override initManager(): void {
    this.followOpen({
      switch_stage: ({ mapName }) => (this._ui.labMap.text = mapName),
      targetInfoChange: this._renderTarget,
      hideTargetInfoPanel: this._renderTarget,
      autoHuntingChange: this._renderTarget,
      // A battle that ended meanwhile may lead to the next one, or to the hunt.
      uiMapChange: () => !SysRef.funEntranceManager.HomeMode && this.closeMe(),
      // The server has forgotten where the role stood.
      '2.47': () => this.sendRpcNotice('121.1', { home: false }),
    });
  }

  protected override initPanel(): void {
    UIStage.getMe().setStagePosConfig(this._ui, { fixUI: true, noTween: true, noShield: true, strict4Close: true });
    this._ui.btnHome.on('click', this, this.closeMe);
    this._ui.btnHunt.on('click', this, this._hunt);
    this._ui.btnSkill.on('click', this, this._attack);
  }

  protected override afterOpen(): void {
    const { actEntranceManager, funEntranceManager } = SysRef;
    // The hunt would hide the map, and so would the hall that its door stands in.
    if (!funEntranceManager.HomeMode) funEntranceManager.changeUI2HomeMode();
    UIStage.getMe().closeALLFloatUI();
    OrvRender.myMap.visible = true;
    actEntranceManager.hideByCmder(this, true);
    this._ui.labMap.text = '';
    this._renderTarget();
    this.sendRpcNotice('121.1', { home: false });
  }

  /** The city is there before the map goes: the bars of the main screen come with it. */
  override checkClose(tabClose = false): void {
    SysRef.actEntranceManager.hideByCmder(this, false);
    super.checkClose(tabClose);
  }

  protected override afterClose(): void {
    // It would show beside the city, in a wide window.
    OrvRender.myMap.visible = false;
    OrvRender.logicLeader?.handleMapCommand('changeBehave', null);
    this.sendRpcNotice('121.1', { home: true });
  }

  private get _role() {
    return OrvRender.logicData?.operRole ?? null;
  }

  private _renderTarget(): void {
    const { _role: role, _ui } = this;
    const target = role?.targetID ? OrvRender.logicData?.crets[role.targetID] : null;
    _ui.boxTarget.visible = !!target;
    _ui.labTarget.text = target?.name ?? '';
    _ui.barTarget.value = target ? target.curHP / Math.max(1, target.maxHP) : 0;
    _ui.btnHunt.label = role?.ai?.autoHunting ? '停手' : '自动';
  }

  private _hunt(event: PointerInput): void {
    event.stopPropagation();
    const flag = !this._role?.ai?.autoHunting;
    OrvRender.logicLeader?.handleUICommand('logicStartAutoHunting', { flag });
  }

  /** The monster that the role has turned to, else the nearest. */
  private _attack(event: PointerInput): void {
    event.stopPropagation();
    const { _role: role } = this;
    const target = role && OrvRender.logicData?.crets[role.targetID];
    const isPrey = !!target && CretType.isType(CretType.MONSTER, target);
    const targetTmpId = (isPrey ? target : role?.ai?.getCretNearby(0, CretType.MONSTER))?.tmpID;
    if (targetTmpId) OrvRender.logicLeader?.handleMapCommand('lockTarget', { targetTmpId, dClick: true });
  }
}
