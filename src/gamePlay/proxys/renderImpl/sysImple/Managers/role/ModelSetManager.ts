/*
 * Shows the models by kind, one tab for each, and sends the chosen one as the setting bodyId. The
 * entries are read once in initPanel; a change of tab or avatarFeatureChange filters and sorts
 * them again, and a selection redraws the panel from the chosen row. Beside the page itself, the
 * class gives CardTool the attributes of the worn model, and checkTime replaces a worn skin that
 * is no longer unlocked.
 */
import { CardTool, FeatureTool, ManagerBase, MyLogicData, SendMsgTools, SysRef, TabNav } from '#game';
import { changeappearance2UI } from '#views';
import { FeatureTpl, LookKind } from './FeatureTpl';
import type { ShownLook } from './LookCell';
import type { LookEntry } from './lookEntries';
import { isUnlocked, lookEntries, needsOf, sortLooks, wornLook } from './lookEntries';
import type { UIModel } from './UIModel';

const LOCKED = 1555; // 该形象尚未解锁
const NONE = 1556; // 请先选择一个形象
/**
 * In the order of the tabs: a worn skin has type 3, which stands at index 1 and so opens the
 * second tab.
 */
const kinds = [LookKind.HERO, LookKind.SKIN, LookKind.ROLE];

/** The page of models: who stands for the player in the city and beside their name. */
export class ModelSetManager extends ManagerBase<changeappearance2UI> {
  private _entries: readonly LookEntry[] = [];
  private _model: UIModel | null = null;

  constructor() {
    super(changeappearance2UI);
  }

  protected override initManager(): void {
    // Handed over as a function, so the attributes belong to whatever is worn at the time of the
    // call; without a look there are none.
    CardTool.bindBounsAttrByID(() => this._worn?.attrs ?? []);
    TabNav.addCoInfo('tabFeature', 2, this, 'boxContent', null, SysRef.featureManager);
    this.follow({
      avatarFeatureChange: () => {
        CardTool.allAttrsChanged();
      },
    });
    this.followOpen({ avatarFeatureChange: this.typeChange });
  }

  /** A skin that has ended no longer stands for its player. */
  checkTime(): void {
    const { _worn: tpl } = this;
    // Other kinds than skins return here and are never replaced.
    if (tpl?.type !== LookKind.SKIN || isUnlocked({ tpl, fellow: null })) return;
    // The substitute is a look id derived from the sex: 0 gives look 1, 1 gives look 2.
    SysRef.roleInfoManager.changeSetting('bodyId', MyLogicData.sex + 1);
  }

  protected override initPanel(): void {
    const { btnChange, listModel, tabType } = this._ui;
    this._entries = lookEntries();
    tabType.on('select', this, this.typeChange);
    listModel.on('select', this, this.renderPanel);
    btnChange.on('click', this, this._change);
  }

  protected override afterOpen(): void {
    const kind = kinds.indexOf((this._worn?.type ?? LookKind.HERO) as 0);
    // If the tab is right already, setting it again can't be relied on for a select, so typeChange
    // is called by hand. A type missing from kinds gives -1, which Math.max turns into the first
    // tab.
    if (this._ui.tabType.selectedIndex === kind) this.typeChange();
    else this._ui.tabType.selectedIndex = Math.max(0, kind);
  }

  /** The worn one comes first, and shows. */
  typeChange(): void {
    this._sort();
    this._ui.listModel.scrollTo(0);
    if (this._ui.listModel.selectedIndex === 0) this.renderPanel();
    else this._ui.listModel.selectedIndex = 0;
  }

  renderPanel(): void {
    const { boxModel, btnChange, htmlDesc, labName, labNil, listAttr } = this._ui;
    const { _chosen: look } = this;
    if (!look) return;
    const { attrs, uiModel } = look.tpl;
    const isOpen = isUnlocked(look);
    listAttr.array = attrs;
    labNil.visible = !attrs.length;
    labName.text = look.fellow?.name ?? '';
    htmlDesc.visible = !isOpen;
    htmlDesc.text = isOpen ? '' : needsOf(look);
    btnChange.visible = isOpen;
    btnChange.disabled = look.isWorn;
    // The figure is created once and later only gets another resID, so changing the selection
    // doesn't pile up children in boxModel.
    this._model ??= boxModel.addChild(FeatureTool.getUIModel(uiModel));
    this._model.resID = `${uiModel}`;
    this._model.gotoAndPlay(true, 'idle');
  }

  private get _worn(): FeatureTpl | null {
    return FeatureTpl.queryByID(wornLook());
  }
  private get _chosen(): ShownLook | undefined {
    const { array, selectedIndex } = this._ui.listModel;
    return array[selectedIndex];
  }

  private _sort(): void {
    const { listModel, tabType } = this._ui;
    const worn = wornLook();
    const ofKind = this._entries.filter(({ tpl }) => tpl.type === kinds[tabType.selectedIndex]);
    // Each entry is copied with its isWorn, which leaves _entries untouched; the flag holds until
    // the next sort.
    listModel.array = sortLooks(ofKind, worn).map((look) => ({ ...look, isWorn: look.tpl.id === worn }));
    this.renderPanel();
  }

  private _change(): void {
    const { _chosen: look } = this;
    if (!look) SendMsgTools.messageLocalText(NONE);
    else if (!isUnlocked(look)) SendMsgTools.messageLocalText(LOCKED);
    else SysRef.roleInfoManager.changeSetting('bodyId', look.tpl.id);
  }
}
