import { Ease, Tween } from '#engine';
import type { AttrPair, ShownHero } from '#game';
import {
  CardTool,
  FeatureTool,
  ManagerBase,
  ModelBox,
  MyLogicData,
  RDBinder,
  RDType,
  SysRef,
  TabNav,
  TplTable,
} from '#game';
import type { pbOwnedLook, pbOwnedLooks } from '#netData';
import { changeappearance4UI } from '#views';
import type { TitleEntry } from './TitleItem';
import { TitleTpl } from './TitleTpl';

/** Ms in which a board flies to the gate. */
const FLIES = 350;

/** The page of titles: all that the player has strengthen all heroes, and one is worn. */
export class TitleManager extends ManagerBase<changeappearance4UI> {
  /** Null until the server has told. */
  private _known: readonly pbOwnedLook[] | null = null;
  private _worn = 0;

  constructor() {
    super(changeappearance4UI);
  }

  protected override initManager(): void {
    TabNav.addCoInfo('tabFeature', 4, this, 'boxContent', null, SysRef.featureManager);
    CardTool.bindBounsAttrByID(() => attrsOf(this._owned.map(({ id }) => id)), this);
    CardTool.bindBounsAttr(({ titles = [] }: ShownHero & { readonly titles?: readonly number[] }) => attrsOf(titles));
    this.follow({ '13.201': this._told });
  }

  /** The one that is worn; 0 is none. */
  get usedTitle(): number {
    return this._worn;
  }

  private get _owned(): readonly pbOwnedLook[] {
    return this._known ?? [];
  }

  protected override afterOpen(): void {
    this._sendTip(false);
    this._render();
    this._ui.listTitle.scrollTo(0);
  }

  private _render(): void {
    this._showWorn();
    const entries = TplTable.getTbl(TitleTpl)
      .getFlattenList()
      .map((tpl): TitleEntry => {
        const own = this._owned.find(({ id }) => id === tpl.id);
        return { tpl, act: !!own, wear: tpl.id === this._worn, time: own?.endtime ?? 0 };
      })
      // Nobody can win those of the server's first days any more.
      .filter(({ act, tpl }) => act || !tpl.openDay || tpl.openDay >= MyLogicData.data.openSrvDay);
    this._ui.listTitle.array = entries.toSorted(
      (a, b) => Number(b.wear) - Number(a.wear) || Number(b.act) - Number(a.act) || a.tpl.id - b.tpl.id,
    );
  }

  /** The chosen board flies from the list to the gate. */
  private _hangUp(): void {
    const { boxWorn, listTitle } = this._ui;
    const board = listTitle.cells.find(({ dataSource }) => dataSource?.tpl.id === this._worn);
    if (!board) return;
    const { x, y } = board.localToLocal(0, 0, boxWorn.parent!);
    const scale = board.width / boxWorn.width;
    Tween.clearAll(boxWorn);
    Object.assign(boxWorn, { x: boxWorn.ui.x, y: boxWorn.ui.y, scaleX: 1, scaleY: 1 });
    Tween.from(boxWorn, { x, y, scaleX: scale, scaleY: scale }, FLIES, { ease: Ease.backOut });
  }

  /** Above the player's head. */
  private _showWorn(): void {
    const { imgWorn, labStory, labWorn, modelOwn } = this._ui;
    const worn = TplTable.getTbl(TitleTpl).getTplInfo(this._worn);
    modelOwn.getComponent(ModelBox).show(FeatureTool.myModelID);
    imgWorn.skin = worn?.boardOf(true) ?? `${imgWorn.ui.skin}`;
    imgWorn.gray = !worn;
    labWorn.text = worn?.name ?? '虚位以待';
    labStory.text = worn?.appendDesc ?? '点一块得来的匾，就挂在这里';
  }

  private _told({ titleid, titles }: pbOwnedLooks): void {
    if (this._known && titles.length > this._known.length) this._sendTip(true);
    const isNew = titleid !== this._worn;
    this._known = titles;
    this._worn = titleid;
    CardTool.allAttrsChanged();
    SysRef.roleInfoManager.updateRoleTitle(titleid);
    if (!this.isOpen) return;
    if (isNew) this._hangUp();
    this._render();
  }

  private _sendTip(isOn: boolean): void {
    RDBinder.invite(this, RDType.TITLE, isOn);
    RDBinder.invite(this, RDType.ROLE_FEATURE, isOn);
  }
}

const attrsOf = (titles: readonly number[]): readonly AttrPair[] =>
  titles.flatMap((id) => TplTable.getTbl(TitleTpl).getTplInfo(id)?.attr ?? []);
