/*
 * Keeps five pages of skills with their names, lets them be edited, and hands one page to the
 * team. The server's plans arrive in _stored, which fills gaps and makes two copies: _oldInfo as
 * stored and _newInfo for edits. Edits come in through setDefaultItemByPage and go out as a whole
 * with savePages. The use button passes the chosen page on to overlordSkill, for one hero or for
 * the whole team.
 */
import { ManagerBase, reach, SendMsgTools, SysRef, UIStage } from '#game';
import type { pbOverlordPagodaPlans } from '#netData';
import { bazhezhita7UI } from '#views';
import { neighbours } from './neighbours';
import { OverLordPagodaCmd } from './OverLordPagodaCmd';
import type { SkillCaller } from './OverLordSkill';
import { PagodaResult, PLAIN_SKILL } from './pagodaRules';

const PAGES = 5;
const NONE = -1;

/** Sets of skills that are kept for later, page by page. */
export class OverLordDefault extends ManagerBase<bazhezhita7UI> {
  /** Skills of each page: as they are stored, and as they are being edited. */
  protected _oldInfo: readonly (readonly number[])[] = [];
  protected _newInfo: number[][] = [];
  /** The page shown last. */
  protected _oldselectIndex = NONE;
  /** Who asked: -1 is nobody in particular. */
  protected _index = NONE;
  private _names: string[] = [];

  constructor() {
    super(bazhezhita7UI);
  }

  protected override initManager(): void {
    this.follow({ [OverLordPagodaCmd.MSG_OVERLORDPAGODA_SKILL_PLAN]: this._stored });
  }

  /**
   * Travels to the cells as man; they hide their edit button when it is 'champion'.
   */
  protected get caller(): SkillCaller {
    return 'default';
  }

  openByType(type: number): void {
    this._index = type;
    this.openMe();
  }

  get newInfo(): readonly (readonly number[])[] {
    return this._newInfo;
  }

  /**
   * Changes the edited copy only; nothing is sent until savePages runs. A page that doesn't exist
   * is ignored.
   */
  setDefaultItemByPage(skillId: number, slot: number, page: number): void {
    const skills = this._newInfo[page];
    if (skills) skills[slot] = skillId;
    if (this.isOpen) this.refreshSklls();
  }

  /** Gives a page a name. */
  setVal(page: number, name: string): void {
    this._names[page] = name;
    this.savePages();
    if (this.isOpen) this.refreshLabSkillName();
  }

  savePages(): void {
    // _names can be shorter than PAGES or have holes after setVal, so it is read by index and
    // padded with empty names.
    const names = Array.from({ length: PAGES }, (_, page) => this._names[page] ?? '');
    this.sendRpcNotice(OverLordPagodaCmd.REQ_OVERLORDPAGODA_SKILL_PLAN, {
      skills: this._newInfo.map((skillid) => ({ skillid })),
      names,
    });
  }

  protected override initPanel(): void {
    const { btnFanhui, btnRename, btnSave, tabPage } = this._ui;
    UIStage.getMe().setFree(this);
    tabPage.on('select', this, this.refreshSklls);
    btnFanhui.on('click', this, this.closeMe);
    btnSave.on('click', this, this.use);
    btnRename.on('click', this, this.rename);
  }

  protected override afterOpen(): void {
    this._oldselectIndex = NONE;
    // Without plans from the server the pages would be empty; this fills them with the plain
    // skills.
    if (!this._newInfo.length) this._stored({ skills: [], names: [] });
    this._ui.tabPage.selectedIndex = 0;
    // Setting the index that the tab already has need not raise select, so the page is drawn
    // explicitly.
    this.refreshSklls();
  }

  protected override afterClose(): void {
    this._index = NONE;
  }

  /** Shows the chosen page. */
  refreshSklls(): void {
    const { listCardSkill, tabPage } = this._ui;
    const page = tabPage.selectedIndex;
    if (page < 0) return;
    const shown = page === this._oldselectIndex ? this._newInfo : this._oldInfo;
    listCardSkill.array = (shown[page] ?? []).map((info, pos) => ({ info, pos, page, man: this.caller }));
    this._oldselectIndex = page;
    this.refreshLabSkillName();
  }

  protected refreshLabSkillName(): void {
    const { labName, tabPage } = this._ui;
    // An empty name counts as none: page 0 then reads 技能页1.
    const nameOf = (page: number): string => this._names[page] || `技能页${page + 1}`;
    for (const [page, item] of tabPage.items.entries()) item.label = nameOf(page);
    labName.text = nameOf(tabPage.selectedIndex);
  }

  /** The hero chosen beside it takes the page; opened alone, the whole team does. */
  protected use(): void {
    const { overlordPagodaFmt, overlordSkill } = SysRef;
    const skills = this._newInfo[this._ui.tabPage.selectedIndex] ?? [];
    if (!overlordPagodaFmt.getTeams().length) {
      SendMsgTools.msgByOper(OverLordPagodaCmd.REQ_OVERLORDPAGODA, PagodaResult.NO_TEAM);
      return;
    }
    // _index only tells whether somebody asked; the place itself comes from overlordSkill, and is
    // read before that panel is opened.
    const places = this._index === NONE ? overlordPagodaFmt.getTeams().keys() : [overlordSkill.getSelectId()];
    overlordSkill.openMe();
    for (const pos of places) overlordSkill.setSkills(pos, skills);
    // Closing resets _index, so it comes after the places have been worked out.
    this.closeMe();
  }

  protected rename(): void {
    reach(neighbours.zhuwangDefaultNameTip)?.open({ type: 'overlord', page: this._ui.tabPage.selectedIndex });
  }

  private _stored({ names, skills }: Pick<pbOverlordPagodaPlans, 'names' | 'skills'>): void {
    const count = SysRef.overlordPagodaBag.getSkillAllCnt();
    // The plain skill of a slot is PLAIN_SKILL plus its index. It stands in wherever the stored
    // one is missing or 0: with 3 slots, a stored [0, 712] becomes [PLAIN_SKILL, 712, PLAIN_SKILL
    // + 2]. Stored skills beyond the slot count are dropped.
    const usual = Array.from({ length: count }, (_, slot) => PLAIN_SKILL + slot);
    this._oldInfo = Array.from({ length: PAGES }, (_, page) =>
      usual.map((skill, slot) => skills[page]?.skillid[slot] || skill),
    );
    // The rows are copied as well, or an edit would change _oldInfo too. Edits that weren't saved
    // are lost when new plans arrive.
    this._newInfo = this._oldInfo.map((page) => [...page]);
    this._names = [...names];
    if (this.isOpen) this.refreshSklls();
  }
}
