/*
 * Base of the windows that sell a feature's privileges. A subclass supplies the kind, and where
 * needed the privilege, the ground and the sight; the packs on sale are then looked up by kind
 * each time the window opens or a purchase succeeds. The scenery is set once, when the panel is
 * built.
 */
import { ModelBox } from '#src/script/ModelBox';
import { tequanUI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { SysRef } from '../../SysRef';
import { UIStage } from '../../UIStage';
import { modelOf } from '../contest/Duelist';
import { SexType } from '../role/SexType';
import { PrivilegeInfo } from './PrivilegeInfo';
import { SPMallTpl } from './SPMallTpl';

const MIDDLE = 375;
const GROUND = 500;

/** Sells the privileges of one feature, which says the kind. */
export abstract class Privilege extends ManagerBase<tequanUI> {
  protected _privilegeIndex = 0;
  /** Whose effects the feature reads; 0 is the first that the kind shows. */
  protected _privilegeId = 0;
  /** The place where it helps. */
  protected readonly ground: string = 'ui/homeland/homeGround.webp';

  /** What stands there, 420 x 420. */
  protected readonly sight: string = '';

  constructor() {
    super(tequanUI);
  }

  override get needsMoney(): boolean {
    return true;
  }

  protected override initManager(): void {
    this.followOpen({ privilegeBuyOk: this._render });
  }

  isBuy(): boolean {
    // Both are called without their object, so they must not rely on `this`.
    const { getTequanInfoByPrivilegeId, getTequanLibaoInfoByPrivilegeId } = PrivilegeInfo;
    const kind = this._privilegeIndex;
    const packs = [this._privilegeId, ...getTequanInfoByPrivilegeId(kind), ...getTequanLibaoInfoByPrivilegeId(kind)];
    // Any end other than 0 counts as owned, which includes the -1 of one that never ends.
    return packs.some((pack) => SysRef.spMallManager.endOf(pack) !== 0);
  }

  getPrivilegeTpl(): SPMallTpl | null {
    // A set id wins; 0 falls through to the first privilege of the kind.
    return SPMallTpl.queryByID(this._privilegeId || PrivilegeInfo.getTequanInfoByPrivilegeId(this._privilegeIndex)[0]);
  }

  /**
   * Takes no index: the kind must already be in _privilegeIndex.
   */
  openWithPrivilegeIndex(): void {
    this.openMe();
  }

  open(_info: null = null): void {
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    // Ground and sight are read here alone, so changing them after the panel is built has no
    // effect.
    this._ui.imgAdptBg.skin = this.ground;
    this._ui.imgSight.skin = this.sight;
    // Where nothing else stands, the player does.
    if (!this.sight) Object.assign(this._ui.boxMe, { x: MIDDLE, y: GROUND });
    this._ui.boxMe.getComponent(ModelBox).show(modelOf({ look: SexType.myLook }));
  }

  protected override afterOpen(): void {
    this._render();
  }

  /**
   * Ids without a row in the table are dropped before the packs are made.
   */
  private _render(): void {
    this._ui.listPacks.array = PrivilegeInfo.getTequanLibaoInfoByPrivilegeId(this._privilegeIndex)
      .map(SPMallTpl.queryByID)
      .filter((tpl) => tpl !== null)
      .map((tpl) => SysRef.spMallManager.packOf(tpl));
  }
}
