/*
 * Draws what stands beside the fighters of both sides: names, portraits, levels, formations,
 * companions, arts and special skills. `render` takes all of this from the field's current fight
 * record, which must be set by then. During the battle `renderBeautyHead` and `renderDaofaCd` only
 * update the companions' glow and the arts' counts. The art icons filled by `_renderDaofa` are
 * remembered in `_arts`, on which the later counting and clearing rely. `clean` empties those
 * icons and hides the boxes until the next battle.
 */
import type { Label, List, Sprite } from '#engine';
import type { stBaseItemInfo } from '#netData';
import type { EditorImg } from '#src/game/orv/render/sysTools/comp/EditorImg';
import { asWritten } from '#src/game/orv/render/sysTools/utils/asWritten';
import { getCurrencyStr } from '#src/game/orv/render/sysTools/utils/numberWords';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { SkEffect } from '#src/gamePlay/proxys/avatarImpl/animation/SkEffect';
import { ResGetTools } from '#src/gamePlay/proxys/avatarImpl/ResGetTools';
import { CretType } from '#src/gamePlay/proxys/logicImpl/types/CretType';
import { SkillTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/SkillTpl';
import { SysRef } from '#src/gamePlay/proxys/renderImpl/sysImple/SysRef';
import type { zhandouUI } from '#views';
import { FeatureTool } from '../../role/FeatureTool';
import { SexType } from '../../role/SexType';
import { ZhuJueDaofaTpl as Arts } from '../../zhujue/ZhuJueDaofaTpl';
import { CombatConst } from '../CombatConst';
import type { Fighter } from '../FightRecord';
import { beautyHead, neighbours } from '../neighbours';
import { InsMonTpl } from '../rows/InsMonTpl';
import { ZhenfaLookTpl } from '../rows/ZhenfaLookTpl';
import { actsNext, fateLevel, nextCount } from './barRules';
import type { CombatFieldBase } from './CombatFieldBase';

const FATE = 92;
const ARRAY_GLOW = '1131';
const BEAUTY_GLOW = '1203';
/** How names are written. */
const ONE_LINE = { fontSize: 22, height: 30, leading: 0, top: 14 } as const;
const TWO_LINES = { fontSize: 18, height: 44, leading: 4, top: 4 } as const;
/** Rounds before the arts in each place begin. */
const startCounts: Readonly<Record<number, number>> = { 1: 2, 2: 1, 3: 0 };

/**
 * The type of one art icon, taken from the first place and used for the others as well.
 */
type ArtBox = zhandouUI['myDaofa']['nodes']['pos1'];

interface Zhenfa {
  readonly type: number;
  readonly lev: number;
}

/** The two sides above the field, and what stands by them. */
export class InfoBar {
  /**
   * Icons of both sides that hold an art now; `_renderDaofa` fills the list and `_clearArts`
   * empties it.
   */
  private _arts: ArtBox[] = [];

  constructor(
    private readonly _field: CombatFieldBase,
    private readonly _ui: zhandouUI,
  ) {
    // The formation is looked up at the click, so these handlers, registered once, also fit later
    // battles.
    _ui.imgAtkZhenfa.on('click', this, () => this._explain(this._getOwnZhenfa()));
    _ui.imgTargetZhenfa.on('click', this, () => this._explain(this.getTargetZhenfa()));
  }

  render(): void {
    this._renderName();
    this._renderZhenfa();
    this._renderBeautys();
    this._renderDes();
    this._renderDaofa();
    this._renderVipSkill();
  }

  /**
   * The record comes first. If its type is 0, the monster row of the stage decides, and without
   * such a row there is no formation.
   */
  getTargetZhenfa(): Zhenfa | null {
    const { chlgInfo, insTpl } = this._field;
    if (!chlgInfo) return null;
    const { rightzhenfatype: type, rightzhenfalev: lev } = chlgInfo;
    if (type) return { type, lev };
    const row = insTpl && TplTable.getTbl(InsMonTpl).getTplInfo(insTpl.id);
    return row ? { type: row.zhenfatype, lev: row.zhenfalev } : null;
  }

  /**
   * Without a head id, the first fighter of the other team lends its icon. With one, the mere
   * presence of `tiantibotid` in the record makes the id a file name, so 12 becomes `12.png`;
   * otherwise it is looked up as a head icon, with the portrait for the sex as fallback.
   */
  getTargetPort(): string {
    const info = this._field.chlgInfo;
    if (!info) return '';
    const { rHeadId, targetsex, carobjs } = info;
    if (!rHeadId) return portOf(carobjs.find(({ isplayerteam }) => !isplayerteam));
    return 'tiantibotid' in info
      ? iconUrl(`${rHeadId}`)
      : FeatureTool.getIcon(rHeadId) || SexType.toPortrait(targetsex);
  }

  click(target: Sprite): void {
    const { chlgInfo: info } = this._field;
    if (!info) return;
    const { leftcamps, rightcamps } = info;
    if (target === this._ui.btnMyFmt) neighbours.fmtSumPanel?.showSum(leftcamps, hasSpecial(leftcamps));
    if (target === this._ui.btnFoeFmt) neighbours.fmtSumPanel?.showSum(rightcamps, hasSpecial(rightcamps));
  }

  /** `finish`: a companion has just acted. */
  renderBeautyHead(finish: boolean): void {
    const { beautys = [] } = this._field.chlgInfo ?? {};
    const next = actsNext(this._field.curRound, finish);
    for (const [i, image] of this._beautyImages.entries()) {
      clearEffects(image);
      // Indexes 0 to 2 are the left side and 3 to 5 the right, so `i % 3 + 1` is the place within
      // a side. If place 2 is next, images 1 and 4 light up, each only if a companion stands
      // there.
      const isNext = !!beautys[i]?.itemid && (i % 3) + 1 === next;
      image.gray = !isNext;
      image.alpha = isNext ? 1 : 0.8;
      const glow = isNext ? ResGetTools.playComBatSkEffect(image, BEAUTY_GLOW, 'texiao', true) : null;
      // It is made for large pictures.
      if (glow) glow.scaleX = glow.scaleY = 0.3;
    }
  }

  renderDaofaCd(): void {
    for (const icon of this._arts) {
      const art = icon.dataSource;
      // The icon gets a copy with the new count; the full cooldown stays in it, since the next
      // call needs it again.
      if (art) icon.dataSource = { ...art, skillStartcd: nextCount(art.skillStartcd, art.skillcd) };
    }
  }

  /**
   * `render` does not call this, so the camp boxes stay hidden after `clean` until the caller asks
   * for them.
   */
  renderCampFmt(): void {
    const { boxMyFmt, boxFoeFmt } = this._ui;
    const { leftcamps = [], rightcamps = [] } = this._field.chlgInfo ?? {};
    boxMyFmt.visible = leftcamps.length > 0;
    boxFoeFmt.visible = rightcamps.length > 0;
  }

  /**
   * Names, portraits and formation pictures are left as they are; the next `render` overwrites
   * them.
   */
  clean(): void {
    this._clearArts();
    for (const image of this._beautyImages) clearEffects(image);
    const { _ui } = this;
    const { myDaofa, foeDaofa, myVipSkill, foeVipSkill, boxMyFmt, boxFoeFmt } = _ui;
    for (const node of [myDaofa, foeDaofa, myVipSkill, foeVipSkill, boxMyFmt, boxFoeFmt]) node.visible = false;
  }

  private get _beautyImages(): EditorImg[] {
    const { imgLeftBeauty1, imgLeftBeauty2, imgLeftBeauty3, imgRightBeauty1, imgRightBeauty2, imgRightBeauty3 } =
      this._ui;
    // The order is a rule: the index of an image is also the index into `beautys`, left side
    // first.
    return [imgLeftBeauty1, imgLeftBeauty2, imgLeftBeauty3, imgRightBeauty1, imgRightBeauty2, imgRightBeauty3];
  }

  private _renderName(): void {
    const { _field, _ui } = this;
    const info = _field.chlgInfo!;
    showName(_ui.labMyName, _field.getAtkerName());
    showName(_ui.labTargetName, _field.getTargetName());
    const first = info.carobjs.find(({ isplayerteam }) => isplayerteam);
    // The head icon wins; without an id or an icon for it, the first fighter of the player's team
    // lends its own.
    _ui.imgMyPort.skin = (info.lHeadId && FeatureTool.getIcon(info.lHeadId)) || portOf(first);
    _ui.imgTargetPort.skin = this.getTargetPort();
    FeatureTool.setCosPortBorder(_ui.imgMyBorder, info.leftheadframeid);
    FeatureTool.setCosPortBorder(_ui.imgTargetBorder, info.rightheadframeid);
    _ui.labMyLev.text = levelOf(info.leftlevel);
    _ui.labTargetLev.text = levelOf(info.rightlevel);
    _ui.labLeftTroop.text = powerOf(info.leftfightscore);
    _ui.labRightTroop.text = powerOf(info.rightfightscore);
  }

  /**
   * Type 0 means no formation. The null hides the picture and makes a click on it do nothing.
   */
  private _getOwnZhenfa(): Zhenfa | null {
    const { leftzhenfatype: type = 0, leftzhenfalev: lev = 0 } = this._field.chlgInfo ?? {};
    return type ? { type, lev } : null;
  }

  private _explain(array: Zhenfa | null): void {
    // Fields share one screen.
    if (array && this._field.isOpen) neighbours.zhenfaTips?.open(array);
  }

  private _renderZhenfa(): void {
    const { imgAtkZhenfa, imgTargetZhenfa } = this._ui;
    showZhenfa(imgAtkZhenfa, this._getOwnZhenfa()?.type ?? 0);
    showZhenfa(imgTargetZhenfa, this.getTargetZhenfa()?.type ?? 0);
  }

  private _renderBeautys(): void {
    const { beautys = [] } = this._field.chlgInfo ?? {};
    for (const [i, image] of this._beautyImages.entries()) {
      // Removes the glow left from an earlier turn or battle; `renderBeautyHead` sets a new one.
      clearEffects(image);
      const id = beautys[i]?.itemid ?? 0;
      image.codeUI = !id;
      image.resID = beautyHead(id);
    }
  }

  /** The lead in guard score, on the side that has it. */
  private _renderDes(): void {
    const { boxLeftDes, boxRightDes, labLeftDesLev, labRightDesLev } = this._ui;
    const { chlgInfo, insTpl, weishiTpl } = this._field;
    const { lefteccount: left = 0, righteccount: right = 0 } = chlgInfo ?? {};
    const counts = !!insTpl?.showDes && SysRef.funcopenManager.panelCanOpen(FATE, false);
    // Only the difference counts: 120 against 100 looks up the level for 20 and shows the left
    // box. Level 0 hides both boxes, while equal scores with a level above 0 would show both.
    const level = counts ? fateLevel(weishiTpl, Math.abs(left - right)) : 0;
    labLeftDesLev.text = labRightDesLev.text = `天命${level}`;
    boxLeftDes.visible = level > 0 && left >= right;
    boxRightDes.visible = level > 0 && right >= left;
  }

  private _renderDaofa(): void {
    const { myDaofa, foeDaofa } = this._ui;
    // Must come before the loop, or icons of the last battle would keep their arts and go on
    // counting.
    this._clearArts();
    myDaofa.visible = foeDaofa.visible = false;
    for (const { cardid, cardpos, isplayerteam } of this._field.chlgInfo?.carobjs ?? []) {
      const daofa = CombatConst.isRelic(cardpos) ? TplTable.getTbl(Arts).getFirstTplInfo({ sign: cardid }) : null;
      const box = isplayerteam ? myDaofa : foeDaofa;
      // Relics stand at negative positions: -2 leads to `pos2` and a start count of 1. The cast
      // only satisfies the type; a position without an icon gives undefined and is skipped below.
      const icon = box.nodes[`pos${-cardpos as 1}`];
      if (!daofa || !icon) continue;
      const skillcd = SkillTpl.queryByIDNLevel(daofa.skillId)?.cd ?? 0;
      icon.dataSource = { daofa, skillcd, skillStartcd: startCounts[-cardpos] };
      this._arts.push(icon);
      box.visible = true;
    }
    // Comes after the loop, because only there does a box become visible, once its side has at
    // least one art.
    this._field.showRelicEnergy(myDaofa.visible, foeDaofa.visible);
  }

  private _clearArts(): void {
    for (const icon of this._arts) icon.clear();
    this._arts = [];
  }

  private _renderVipSkill(): void {
    const { myVipSkill, foeVipSkill } = this._ui;
    showVipSkills(myVipSkill, this._field.chlgInfo?.leftvip ?? []);
    showVipSkills(foeVipSkill, this._field.chlgInfo?.rightvip ?? []);
  }
}

/** Camps whose heroes fight by rules of their own. */
const hasSpecial = (camps: readonly number[]): boolean => camps.some((camp) => camp > 4);

/** Long names that tell a mode and a place, or a place and a foe, are written in two lines. */
function showName(label: Label, name: string): void {
  const text = asWritten(name);
  // The one-line style is set anew each time: the label may still have the smaller one from an
  // earlier name, which would falsify the width measured below.
  Object.assign(label, ONE_LINE, { text });
  const [mode, ...rest] = text.split(' ');
  // A name that fits, or has no space to break at, stays on one line.
  if (label.textWidth <= label.width || !rest.length) return;
  const place = rest.join(' ');
  Object.assign(label, TWO_LINES, { text: place });
  const [where, ...who] = place.split('·');
  // For `A B·C`, the mode is `A` and the place `B·C`. If the place fits in the smaller type, the
  // lines are `A` and `B·C`; if not, the mode is dropped and they are `B` and `C`.
  const lines = label.textWidth > label.width && who.length ? [where, who.join('·')] : [mode, place];
  label.text = lines.join('\n');
}

/** Monsters have none. */
const levelOf = (level: number): string => (level ? `${level}级` : '');

/**
 * A missing or empty name gives an empty URL, and the ending is added only where it lacks.
 */
const iconUrl = (name: string | undefined): string =>
  (name && ResUrls.getMe().getFullResUrl('icon', name.endsWith('.png') ? name : `${name}.png`)) || '';

const portOf = (fighter: Fighter | undefined): string => iconUrl(fighter && CretType.getTpl(fighter.cardid)?.icon);

/**
 * A score of 0, or text that is no number, leaves the label empty.
 */
const powerOf = (score: number | string): string => (Number(score) ? getCurrencyStr(score) : '');

function clearEffects(node: Sprite): void {
  // Walks a copy, since disposing of an effect can change the list of children during the loop.
  for (const child of [...node.children]) if (child instanceof SkEffect) child.dispose();
}

function showZhenfa(image: EditorImg, type: number): void {
  image.visible = type > 0;
  image.resID = type ? `${TplTable.getTbl(ZhenfaLookTpl).getFirstTplInfo({ type })?.pic}.png` : '';
  // A glow from an earlier call stays on the picture and is used again, so repeated rendering does
  // not stack them. With type 0 it is hidden along with its picture.
  if (!type || image.children.some((child) => child instanceof SkEffect)) return;
  const glow = ResGetTools.playComBatSkEffect(image, ARRAY_GLOW, 'texiao', true);
  // It is made for large pictures.
  if (glow) glow.scaleX = glow.scaleY = 0.4;
}

function showVipSkills(list: List, skills: readonly stBaseItemInfo[]): void {
  // Entries without an item id are dropped first, so a list made up of empty places is hidden.
  const shown = skills.filter(({ itemid }) => itemid > 0);
  list.visible = shown.length > 0;
  list.array = shown.map(({ itemid }) => ({ icon: `${SkillTpl.queryByIDNLevel(itemid)?.resID}.png` }));
}
