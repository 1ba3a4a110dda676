/*
 * Lets the player pick one skill for one slot and hands the choice over when the window closes.
 * The caller opens it with the slot's address and its own kind; cells in the list change the
 * choice through the skillId setter, which redraws the marks and the description. The save button
 * merely closes the window, since afterClose does the writing.
 */
import { ManagerBase, QueryTools, RuneSkillTpl, StrTools, SysRef, TplTable, UIStage } from '#game';
import { bazhezhita91UI } from '#views';
import type { SkillCaller } from './OverLordSkill';

const NONE = -1;

/** Chooses a skill for a slot. Whatever closes it, the choice holds. */
export class OverLordSelectSkill extends ManagerBase<bazhezhita91UI> {
  private _skillId = NONE;
  private _quality = 1;
  private _index = 0;
  private _skillPos = 0;
  private _man: SkillCaller = 'select';

  constructor() {
    super(bazhezhita91UI);
  }

  /** `index` is the place of a hero, or a preset page. Without a skill the first one is chosen. */
  open(skillId: number, quality: number, index: number, skillPos: number, man: SkillCaller = 'select'): void {
    this._skillId = skillId;
    this._quality = quality;
    this._index = index;
    this._skillPos = skillPos;
    this._man = man;
    this.openMe();
  }

  get skillId(): number {
    return this._skillId;
  }
  /**
   * Needs the panel to exist, as it redraws the list at once; open sets the field directly
   * instead.
   */
  set skillId(value: number) {
    this._skillId = value;
    this._ui.listSkill.refresh();
    this._describe();
  }
  get skillPos(): number {
    return this._skillPos;
  }
  get teamKey(): number {
    return this._index;
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnSave.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    const { _man: man, _quality: dwLevel } = this;
    const skills = TplTable.getTbl(RuneSkillTpl)
      .getFlattenList()
      .filter(({ quality, select }) => select === 1 && quality === dwLevel)
      .map(({ id }) => ({ ...QueryTools.readSkillTemplate({ dwBaseId: id, dwLevel }), man }));
    // With no skill on offer the choice stays NONE, and afterClose then writes nothing.
    if (this._skillId === NONE) this._skillId = skills[0]?.dwBaseId ?? NONE;
    this._ui.listSkill.array = skills;
    this._ui.listSkill.scrollTo(skills.findIndex(({ dwBaseId }) => dwBaseId === this._skillId));
    this._describe();
  }

  protected override afterClose(): void {
    const { _index, _man, _skillId, _skillPos } = this;
    if (_skillId === NONE) return;
    const { championSkill, overlordDefault, overlordSkill } = SysRef;
    // The caller's kind decides who receives the choice. Here the index is a page and the pages
    // are saved at once; otherwise it is a hero's place, and the skill becomes an unsaved edit in
    // the case of overlordSkill. Mind the argument order, which is reversed between the two calls.
    if (_man === 'default') {
      overlordDefault.setDefaultItemByPage(_skillId, _skillPos, _index);
      overlordDefault.savePages();
    } else (_man === 'champion' ? championSkill : overlordSkill).setSkillId(_index, _skillPos, _skillId);
  }

  private _describe(): void {
    const { htmlDesc, imgSkill, labSkillName } = this._ui;
    const { baseInfo } = QueryTools.readSkillTemplate({ dwBaseId: this._skillId, dwLevel: this._quality });
    // Without template data the icon is hidden and both texts are emptied.
    imgSkill.visible = baseInfo !== null;
    labSkillName.text = baseInfo?.name ?? '';
    htmlDesc.innerHTML = StrTools.formatHTML(baseInfo?.effDesc ?? '', '#242424', 20);
    if (baseInfo) imgSkill.resID = `${baseInfo.resID}.png`;
  }
}
