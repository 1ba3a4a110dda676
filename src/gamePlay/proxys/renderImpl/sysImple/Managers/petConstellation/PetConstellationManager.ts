/*
 * Runs the constellation page and answers questions about constellations for other panels. The
 * player's stars come from SysRef.pet and the rows from the table, grouped by quality once in
 * initTpl; getTplStrucData joins the two into the data that cells show. Events about pets and
 * items lead to a new check of the red dots, and while the page is open also to a redraw. After a
 * constellation is lit, actInfo and lights together decide whether its panel appears.
 */
import { timer } from '#engine';
import type { AttrPair } from '#game';
import { ManagerBase, RDBinder, RDType, SkillTpl, StrTools, SysRef, TabNav } from '#game';
import type { pbPetStarMap, pbPetTalent, stThreeVal } from '#netData';
import { xingxiuUI } from '#views';
import type { Constellation } from './consTypes';
import { PetConsUseType } from './consTypes';
import { isEnough } from './isEnough';
import { PetConsActPanel } from './PetConsActPanel';
import { PetConstellationLib } from './PetConstellationLib';
import { PetConstellationTpl } from './tpl/PetConstellationTpl';

const FUNCTION = 217;
/** Of the city's way to pets and homeland. */
const ENTRY = 408;
const PAGE = 1;
const ALL = -1;
/**
 * Finds the opening of a coloured part with its colour, so "{c:gold text}" can become "{c:969696
 * text}" while the text stays.
 */
const COLOUR_MARK = /\{c:\w+ /g;
const OFF = '969696';

/** The constellations that pets wear in their star maps. */
export class PetConstellationManager extends ManagerBase<xingxiuUI> {
  /** The answer to the last raise, until its panel closes. */
  actInfo: pbPetStarMap | null = null;
  /** The constellation that the player lights, until it is shown. */
  lights = 0;
  private _tianfuTpl: ReadonlyMap<number, readonly PetConstellationTpl[]> = new Map();
  private _quality = ALL;

  constructor() {
    super(xingxiuUI);
    TabNav.addCoInfo('tabXingtu', PAGE, this, 'x_panel', null, SysRef.petStarMapManager);
  }

  protected override initManager(): void {
    const check = (): void => timer.callLater(this, this.checkTip);
    this.follow({ petRefresh: check, '2.47': check, itemCmdUpdateBagItem: check });
    this.follow({ petRefresh: this.showConsPanel });
    this.followOpen({ petRefresh: this._render, itemCmdUpdateBagItem: this._render });
  }

  /** By quality, in the order of the table. */
  initTpl(): void {
    // The table is grouped only once; later calls return here, so callers can ask for it freely
    // before using _tianfuTpl.
    if (this._tianfuTpl.size) return;
    const all = new Map<number, PetConstellationTpl[]>();
    this.notice_items.clear();
    for (const row of PetConstellationTpl.all()) {
      // Collects the items that any raise costs, over all stars and constellations.
      for (const { dwBaseId } of row.uplvCost) this.notice_items.add(dwBaseId);
      all.set(row.quality, [...(all.get(row.quality) ?? []), row]);
    }
    this._tianfuTpl = all;
  }

  // --- What others ask
  isOpenFun(showTip: boolean): boolean {
    return SysRef.funcopenManager.panelCanOpen(FUNCTION, showTip);
  }
  get pettalentinfo(): readonly pbPetTalent[] {
    return SysRef.pet.pettalentinfo;
  }
  /**
   * A constellation the player does not have counts as star 0, which the methods below rely on.
   */
  getLvById(sign: number): number {
    return this._own(sign)?.lv ?? 0;
  }
  getMaxLvById(sign: number): number {
    // The leading 0 covers a sign without rows, for which Math.max would give -Infinity.
    return Math.max(0, ...PetConstellationTpl.getlistBySign(sign).map(({ lv }) => lv));
  }
  isActivated(sign: number): boolean {
    return this.getLvById(sign) > 0;
  }
  isUpLv(sign: number): boolean {
    // From star 0 this looks at the row of star 1, so the answer also tells whether a
    // constellation can be lit. At the highest star there is no next row and the answer is false.
    const next = PetConstellationTpl.getlistByLvSign(this.getLvById(sign) + 1, sign);
    return !!next && isEnough(next.uplvCost);
  }
  isCanRefine(sign: number): boolean {
    // Refining depends on the row of the present star, unlike a raise, which takes its cost from
    // the next one.
    const row = PetConstellationTpl.getlistByLvSign(this.getLvById(sign), sign);
    return !!row?.isCanRefine && isEnough(row.refineCost);
  }
  getWearNumBySignId(sign: number): number {
    // Counts pets, not boxes: a pet with the same constellation in two boxes counts once. The
    // boxes hold the sign in `itemcount`.
    return Object.values(SysRef.pet.actPets).filter(({ box }) =>
      box.some(({ itemcount }) => Number(itemcount) === sign),
    ).length;
  }
  /** Each with its star (`val1`), its attribute and the value. */
  getRefineInfoBySign(sign: number): readonly stThreeVal[] {
    return this._own(sign)?.refined ?? [];
  }
  getRefineInfoBySignLv(sign: number, lv: number): stThreeVal | undefined {
    return this.getRefineInfoBySign(sign).find(({ val1 }) => val1 === lv);
  }

  /**
   * `lv` only chooses the table row; currLv, isUplv, isRefine and isActivated tell of the player's
   * present star. Asked for star 5 while the player is at 2, it returns the skills and costs of
   * star 5 with a currLv of 2. Null if there is no such row.
   */
  getTplStrucData(sign: number, lv: number, useType: number = PetConsUseType.NOTGRAY_NOTBTN): Constellation | null {
    const row = PetConstellationTpl.getlistByLvSign(lv, sign);
    if (!row) return null;
    const currLv = this.getLvById(sign);
    const isUplv = this.isUpLv(sign);
    const { addCp, correlaProp, icon, isCanRefine, isRandomAttr, name } = row;
    const { quality, randomAttr, refineCost, skill, uplvCost, wearMax } = row;
    return {
      sign,
      lv,
      addCp,
      correlaProp,
      icon,
      isCanRefine,
      isRandomAttr,
      name,
      quality,
      randomAttr,
      refineCost,
      skill,
      uplvCost,
      wearMax,
      currLv,
      isUplv,
      tip: isUplv,
      maxlv: this.getMaxLvById(sign),
      isRefine: this.isCanRefine(sign),
      isActivated: currLv > 0,
      isCanAct: currLv === 0 && isUplv,
      useType,
    };
  }

  /** As rich text; grey at star 0. */
  getSkillList(skill: readonly AttrPair[], lv: number, color?: string, size?: number): string[] {
    // A skill without a row or text is left out, so the result can be shorter than `skill`.
    return skill.flatMap(({ type, value }) => {
      const desc = SkillTpl.queryByIDNLevel(type, value)?.effDesc;
      if (!desc) return [];
      return StrTools.formatHTML(lv ? desc : desc.replace(COLOUR_MARK, `{c:${OFF} `), color, size);
    });
  }
  getSkillStr(skill: readonly AttrPair[], size?: number): string {
    // Passes star 1 so that the colours inside the texts are kept, whatever the real star.
    return this.getSkillList(skill, 1, '#5A5A5A', size).join('<br/>');
  }

  /** Shows a constellation that has just been lit. The pets' talents may tell of it before the answer or after. */
  showConsPanel(): void {
    const { talentid = 0 } = this.actInfo ?? {};
    // Needs three things at once: an answer, the same constellation in `lights`, and the pets'
    // data already at star 1. Called too early it does nothing, and a later petRefresh tries
    // again. A raise to star 2 or above does not pass.
    const isLit = talentid === this.lights && this.getLvById(talentid) === 1;
    const lit = isLit ? this.getTplStrucData(talentid, 1) : null;
    if (!lit) return;
    // Cleared before the panel opens, so that the next petRefresh does not show the same
    // constellation again.
    this.lights = 0;
    PetConsActPanel.getMe().showPanel(lit);
  }

  // --- The page
  protected override initPanel(): void {
    const { _ui } = this;
    _ui.tabBelong.on('select', this, (index: number) => {
      this._quality = Number(_ui.tabBelong.items[index]?.tag ?? ALL);
      this.refreshConst(this._quality);
    });
    _ui.btnConsLib.on('click', this, () => PetConstellationLib.getMe().openMe());
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    this.refreshConst(this._quality);
    this.checkTip();
  }

  refreshConst(quality: number = ALL): void {
    // The list exists for an open page only; afterOpen draws it anew, so changes made while it is
    // closed are not lost.
    if (!this.isOpen) return;
    this.initTpl();
    const { listXingXiu } = this._ui;
    listXingXiu.ownRowHeights = true;
    // Highest quality first. Of the rows of each constellation only the one at the player's star
    // remains, so one not yet lit appears through its row of star 0, if the table has one.
    listXingXiu.array = [...this._tianfuTpl]
      .filter(([each]) => quality === ALL || quality === each)
      .sort(([a], [b]) => b - a)
      .map(([each, rows]) => ({
        quality: each,
        tpls: rows
          .filter(({ lv, sign }) => lv === this.getLvById(sign))
          .flatMap(({ lv, sign }) => this.getTplStrucData(sign, lv, PetConsUseType.GRAY_NOTCHANGE) ?? []),
      }));
  }

  // --- Whether something can be lit or raised
  checkTip(): boolean {
    if (!this.isOpenFun(false)) return false;
    this.initTpl();
    // The qualities with at least one constellation that can be lit or raised now. If only one of
    // quality 3 can, this is [3]: the tab for 3 and the one for all get a dot.
    const ready = [...this._tianfuTpl].flatMap(([quality, rows]) =>
      rows.some(({ lv, sign }) => lv === this.getLvById(sign) && this.isUpLv(sign)) ? [quality] : [],
    );
    if (this.isOpen) this._setRdTipImg(ready);
    // Both dots outside the page follow the same answer and are also withdrawn here when nothing
    // is ready.
    for (const dot of [RDType.PETCONS_TIP, ENTRY]) RDBinder.invite(this, dot, ready.length > 0);
    return ready.length > 0;
  }

  private _setRdTipImg(ready: readonly number[]): void {
    const { imgTip0, imgTip1, imgTip2, imgTip3, tabBelong } = this._ui;
    // Dots and tabs are matched by position, so the first four tabs must exist and stand in the
    // order of the dots.
    for (const [i, dot] of [imgTip0, imgTip1, imgTip2, imgTip3].entries()) {
      const quality = Number(tabBelong.items[i].tag);
      dot.visible = quality === ALL ? ready.length > 0 : ready.includes(quality);
    }
  }

  private _own(sign: number): pbPetTalent | undefined {
    return this.pettalentinfo.find(({ talentid }) => talentid === sign);
  }
}
