import { moxingziyuanUI } from '#editorViews';
import type { PointerInput } from '#engine';
import { timer } from '#engine';
import type { Taps } from '#game';
import { ManagerBase } from '#game';
import { FigureField } from './FigureField';
import { ItemViewer } from './ItemViewer';
import { ResourceList } from './ResourceList';
import { SkillBench } from './SkillBench';
import { useEditorScene } from './useEditorScene';

/** Shows models and effects, and tries skills without the server. */
export class SkEditor extends ManagerBase<moxingziyuanUI> {
  /** By the names of the buttons. */
  private _taps: Taps<moxingziyuanUI> = {};

  constructor() {
    useEditorScene();
    super(moxingziyuanUI);
  }

  protected override initPanel(): void {
    const { _ui } = this;
    const viewer = new ItemViewer(_ui);
    const field = new FigureField(_ui);
    const skills = new SkillBench(_ui);
    const resources = new ResourceList(_ui, (id) => {
      this._turnTo('boxEffEditor');
      _ui.inputResID.text = id;
      viewer.checkLoadRes();
    });
    this._taps = {
      btnConfirm: () => viewer.checkLoadRes(),
      cManualProg: () => viewer.switchManual(),
      chkBlendModeAdd: () => viewer.switchBlend(),
      btnReColor: () => viewer.resetColour(),
      btnSlotSkin: () => viewer.changeSlotSkin(),
      btnSkin: () => viewer.changeSkin(),
      btnModelOpen: () => viewer.showSkins(true),
      btnModelClose: () => viewer.showSkins(false),
      btnAddModel: () => field.checkAddModel(),
      btnDoAct: () => void field.checkDoAct(),
      btnPlayEff: () => field.checkPlayEff(),
      btnActNEff: () => timer.once(field.checkDoAct(), field, field.checkPlayEff),
      btnEditSkill: () => this._turnTo('boxSkillEditor'),
      btnBack2Eff: () => this._turnTo('boxEffEditor'),
      btnLoadSkillTpl: () => skills.loadSkillTpl(),
      btnModSkill: () => void skills.modSkill(),
      btnRestSkill: () => skills.resetSkill(),
      btnCopySkill: () => skills.copySkill(),
      btnPlaySkill: () => skills.playSkill(),
      btnAllList: () => {
        this._turnTo('boxAllList');
        resources.showAllList();
      },
      btnCloseAllList: () => this._turnTo('boxEffEditor'),
    };
  }

  protected override mouse_click({ target: { name } }: PointerInput): void {
    this.tapped(name, this._taps);
  }

  private _turnTo(page: 'boxEffEditor' | 'boxSkillEditor' | 'boxAllList'): void {
    const { boxEffEditor, boxSkillEditor, boxAllList } = this._ui;
    for (const box of [boxEffEditor, boxSkillEditor, boxAllList]) box.visible = box.name === page;
  }
}
