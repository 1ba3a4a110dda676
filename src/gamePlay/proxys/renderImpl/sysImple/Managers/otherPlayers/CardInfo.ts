/*
 * Shows one hero in full: head, attributes, skills, and what it wears or has gathered. showCard
 * stores the hero, and _render fills the head, decides which sections are visible, loads their
 * lists and ends with the attributes. The hero may come with a display, which holds its real
 * state, or with a template alone, and then level, power and attributes are read from the
 * template. Tapping btnAttr draws only the attributes again.
 */
import type { PointerInput } from '#engine';
import { host } from '#engine';
import type { AttrPair } from '#game';
import {
  AttrType,
  CardJob,
  CardTool,
  FuncOpenTpl,
  ManagerBase,
  MyLogicData,
  QualityType,
  StrTools,
  Texts,
  UIStage,
  UITools,
} from '#game';
import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import { PK5UI } from '#views';
import type { ViewedHero } from './ViewedHero';
import { skillsOf, superSkillsOf } from './viewedSkills';
import { badgesOf, chipsOf, divineOf, fatesOf, gearOf, inscriptionsOf, runesOf, treasuresOf } from './viewedThings';

/** Functions that a section waits for: 0 never waits, -1 never comes. */
const sections = {
  boxAttr: [0],
  boxSkill: [0],
  boxEquip: [0],
  boxJewel: [49, 85],
  boxSuperSkill: [-1],
  boxFate: [28],
  boxGraph: [79],
  boxChip: [115],
  boxSz: [99],
  boxBadge: [196],
} as const;
const ARTIFACTS = 85;
/**
 * Attribute types of the short list. The order here doesn't matter, as _renderAttrs sorts by type:
 * 1, 2, 3, 8.
 */
const SHORT: readonly number[] = [2, 3, 1, 8];
const BOTH = 674; // 异宝与仙器
const TREASURE = 675; // 异宝
const ATTR_HEIGHT = 33;
const LINKED = '#3BBF98';
const PLAIN = '#FCDD7E';

/** A hero of somebody else, of a ranking or of a robot, to look at. */
export class CardInfo extends ManagerBase<PK5UI> {
  private _hero: ViewedHero | null = null;
  /**
   * Whether all attributes are listed. It survives a change of hero while the panel is open and
   * falls back to the short list on closing.
   */
  private _showsAll = false;

  constructor() {
    super(PK5UI);
  }

  /**
   * The hero is stored first because both ways read it: an open panel is drawn at once, a closed
   * one by afterOpen.
   */
  showCard(hero: ViewedHero): void {
    this._hero = hero;
    if (this.isOpen) this._render();
    else this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this._render();
  }

  protected override afterClose(): void {
    this._showsAll = false;
  }

  protected override mouse_click({ target }: PointerInput): void {
    if (target !== this._ui.btnAttr) return;
    this._showsAll = !this._showsAll;
    this._renderAttrs();
  }

  private _render(): void {
    const { _hero: hero, _ui } = this;
    // Name, quality, camp and job come from the template, so a hero without one is reported by its
    // id and not drawn.
    if (!hero?.tpl) {
      host.alert(`英雄id->${hero?.display?.cardid}`);
      this.closeMe();
      return;
    }
    this._renderHead(hero);
    const { openSrvDay } = MyLogicData.data;
    // A function opens on the day after its daysOpen: with 7 it is closed on day 7 and open on day
    // 8. An id without a template counts as 0 days.
    const isOpen = (id: number): boolean =>
      id === 0 || (id > 0 && openSrvDay > (FuncOpenTpl.queryByID(id)?.daysOpen ?? 0));
    // One open function is enough to show a section, so boxJewel appears with either 49 or 85.
    // This runs before the lines that hide sections for lack of content; those only hide, so a
    // closed section can't come back.
    for (const [box, functions] of Object.entries(sections))
      _ui[box as keyof typeof sections].visible = functions.some(isOpen);
    // A hero known by its template alone shows no chips, even when their function is open.
    if (!hero.display) _ui.boxChip.visible = false;
    const both = isOpen(ARTIFACTS);
    _ui.labJewel.text = StrTools.getLocalText(both ? BOTH : TREASURE);
    _ui.listSkill.array = skillsOf(hero);
    _ui.listSuperSkill.array = superSkillsOf(hero);
    _ui.listEquip.array = gearOf(hero);
    _ui.listRune.array = runesOf(hero);
    _ui.listJewel.array = treasuresOf(hero, both);
    _ui.listFate.array = fatesOf(hero);
    _ui.listGraph.array = inscriptionsOf(hero);
    _ui.listChip.array = chipsOf(hero);
    _ui.listSZ.array = divineOf(hero);
    _ui.listBadge.array = badgesOf(hero);
    // These have no places that could stand empty.
    if (!_ui.listGraph.array.length) _ui.boxGraph.visible = false;
    if (!_ui.listChip.array.length) _ui.boxChip.visible = false;
    this._renderAttrs();
    // Only a full drawing scrolls back to the top; the attribute button leaves the scroll bar
    // alone.
    _ui.pContain.vScrollBar.value = 0;
  }

  private _renderHead({ display, tpl }: ViewedHero): void {
    const { _ui } = this;
    _ui.labName.text = tpl.name;
    _ui.labName.color = QualityType.getPaleColor(tpl.quality);
    // The display's level wins, then the template's, then 1.
    const lev = display?.cardlev ?? tpl.level ?? 1;
    _ui.imgHead.canOperate = false;
    _ui.imgHead.dataSource = { dwBaseId: 0, dwCount: 1, card: CardTool.genCard(tpl.id, lev) };
    _ui.labLev.text = StrTools.getLocalText(Texts.LEVEL, [lev]);
    _ui.labLev.color = display ? (display.iscrystalslothero ? LINKED : PLAIN) : '#FFFFFF';
    UITools.showCamp(_ui.boxCamp, tpl.camp ?? 0, tpl.sign);
    _ui.labType.text = CardJob.getName(tpl.job ?? 0);
    // Without a display the grade is worked out from the template's level; a grade of 0 leaves the
    // label empty.
    const grade = display?.cardqualev ?? CardTool.getQuaLev(tpl.level ?? 0);
    _ui.labGrade.text = grade > 0 ? `(${StrTools.getLocalText(Texts.RANK, [grade])})` : '';
  }

  private _renderAttrs(): void {
    const { _hero: hero, _ui } = this;
    if (!hero) return;
    // Attributes that don't pass for the hero's camp are dropped before the power is computed, so
    // they don't count there either.
    const all = attrsOf(hero).filter(({ type }) => AttrType.checkCampAttr(type, hero.tpl.camp ?? 0));
    const { cp, display, tpl } = hero;
    // The last choice for the power. The line that picks it uses `||`, so a cp or fightscore of 0
    // is passed over just like a missing one.
    const known = display ? AttrType.getCPByAttrs(all) + CardTool.getBonusCP(display) : (tpl.cp ?? 0);
    // Its owner may have more than others are told of, and a list that leads here has named its power already.
    const power = cp || Number(display?.fightscore) || known;
    _ui.labCP.text = groupDigits(power);
    // Types from ATTR_SHOW that the hero lacks join the full list with 0, so they are listed
    // rather than left out.
    const missing = AttrType.ATTR_SHOW.filter((type) => !all.some((attr) => attr.type === type));
    // Power that comes with charms stands above.
    const named = AttrType.filterAttrName(all);
    const full = AttrType.getRoundAttrs([...named, ...missing.map((type) => ({ type, value: 0 }))]);
    const short = all.filter(({ type }) => SHORT.includes(type)).sort((a, b) => a.type - b.type);
    const shown = this._showsAll ? full : short;
    _ui.listAttr.array = [...shown];
    // Two attributes share a row: 5 of them take 3 rows, so the list is 3 * 33 high plus two gaps,
    // and the box below grows with it.
    const rows = Math.ceil(shown.length / 2);
    _ui.listAttr.height = ATTR_HEIGHT * rows + _ui.listAttr.spaceY * (rows - 1);
    _ui.boxAttr.height = _ui.listAttr.y + _ui.listAttr.height;
    _ui.btnAttr.label = this._showsAll ? '收起' : '全部';
  }
}

/** All that it has, one entry a type. */
function attrsOf({ display, tpl }: ViewedHero): AttrPair[] {
  if (display) return AttrType.getCurrAttr2(CardTool.getInsAttr(display));
  // A template may name a type more than once: 10 and 5 of the same type become one entry of 15.
  const sums = new Map<number, number>();
  for (const [type, value] of StrTools.splitAsInts(tpl.attrs ?? '')) sums.set(type, (sums.get(type) ?? 0) + value);
  return [...sums].map(([type, value]) => ({ type, value }));
}
