import { FeatureTool, GameAction, ManagerBase, ModelBox, MyLogicData, SysRef, TabNav, TimerServer } from '#game';
import type { pbOwnedLook, pbOwnedLooks } from '#netData';
import { changeappearance3UI } from '#views';

/** A frame or a bubble. */
export interface Wearable {
  readonly id: number;
  readonly name: string;
  readonly desc: string;
  readonly action: number;
  /** What plays around it; '' is none. */
  readonly eff: string;
}
export interface ShownWearable extends Wearable {
  readonly isOwned: boolean;
  readonly isWorn: boolean;
  /** Draws it. */
  readonly kind: 'frame' | 'bubble';
}

const SECOND = 1000;

/** A page of things that are around the player's portrait or words. */
export abstract class WearManager extends ManagerBase<changeappearance3UI> {
  /** Null until the server has told. */
  private _known: readonly pbOwnedLook[] | null = null;

  constructor(
    tab: number,
    private readonly _kind: ShownWearable['kind'],
  ) {
    super(changeappearance3UI);
    TabNav.addCoInfo('tabFeature', tab, this, 'boxContent', null, SysRef.featureManager);
  }

  protected override initManager(): void {
    this.follow({ '13.201': (looks) => this._told(this.ownedIn(looks)) });
    this.followOpen({ userSettings: this._render });
  }

  protected abstract ownedIn(looks: pbOwnedLooks): readonly pbOwnedLook[];
  protected abstract get rows(): readonly Wearable[];
  protected abstract get worn(): number;
  protected abstract wear(id: number): void;
  /** More is there than before. */
  protected hasNews(_isOn: boolean): void {}

  protected override initPanel(): void {
    const { btnChange, btnGo, listBorder } = this._ui;
    listBorder.on('select', this, this._renderChosen);
    btnChange.on('click', this, () => this._chosen && this.wear(this._chosen.id));
    btnGo.on('click', this, () => this._chosen && GameAction.doAction(this._chosen.action));
  }

  private get _owned(): readonly pbOwnedLook[] {
    return this._known ?? [];
  }

  protected override afterOpen(): void {
    this.hasNews(false);
    this._ui.modelOwn.getComponent(ModelBox).show(FeatureTool.myModelID);
    this._render();
    this._ui.listBorder.selectedIndex = Math.max(
      0,
      this._ui.listBorder.array.findIndex(({ isWorn }) => isWorn),
    );
    this._renderChosen();
  }

  private get _chosen(): ShownWearable | undefined {
    const { array, selectedIndex } = this._ui.listBorder;
    return array[selectedIndex];
  }

  private _render(): void {
    const { _kind: kind, worn } = this;
    this._ui.listBorder.array = this.rows.map(({ action, desc, eff, id, name }) => ({
      action,
      desc,
      eff,
      id,
      name,
      kind,
      isOwned: this._owned.some((look) => look.id === id),
      isWorn: id === worn,
    }));
    this._renderChosen();
  }

  private _renderChosen(): void {
    const { btnChange, btnGo, imgBorder, labDesc, labRestT, roleName } = this._ui;
    const { _chosen: look } = this;
    if (!look) return;
    const endtime = this._owned.find(({ id }) => id === look.id)?.endtime ?? 0;
    imgBorder.dataSource = look;
    roleName.text = look.name;
    labDesc.text = look.desc;
    const rest = (endtime - MyLogicData.data.srvSysSec) * SECOND;
    labRestT.text = rest > 0 ? `还剩${TimerServer.getDownStrBySec2(rest)}` : '';
    btnChange.visible = look.isOwned;
    btnChange.disabled = look.isWorn;
    btnGo.visible = !look.isOwned && !!look.action;
    GameAction.showWay(btnGo, look.action);
  }

  private _told(owned: readonly pbOwnedLook[]): void {
    if (this._known && owned.length > this._known.length) this.hasNews(true);
    this._known = owned;
    if (this.isOpen) this._render();
  }
}
