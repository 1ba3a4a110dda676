/*
 * Explains one constellation and offers what can be done with it, depending on where it was opened
 * from. The data passed in holds the constellation, a use type and perhaps a map box; the use type
 * decides between the library view, the plain view and the view with buttons. Drawing goes from
 * the text to the attributes, the cost and then the buttons. Lighting is asked for here and a
 * '13.71' answer comes back to this window, while changing, raising and refining close it and open
 * another.
 */
import type { PointerInput } from '#engine';
import { GetWayTip, QueryTools, RDBinder, RDType, SysRef, TipsBase } from '#game';
import { xingxiutipsUI } from '#views';
import type { TipAttr } from './cells/ConsAttrCell';
import type { Constellation, ShownConstellation } from './consTypes';
import { PetConsUseType } from './consTypes';
import { PetConstellationAttrLib } from './PetConstellationAttrLib';
import { PetConstellationChange } from './PetConstellationChange';
import { PetConstellationExcluPanel } from './PetConstellationExcluPanel';
import { PetConstellationRefine } from './PetConstellationRefine';
import { PetConstellationUpStar } from './PetConstellationUpStar';
import { MapOper } from './starMapRules';
import { PetConstellationTpl } from './tpl/PetConstellationTpl';

const { LIBRARY, NOTGRAY_CHANGE, NOTGRAY_NOTBTN } = PetConsUseType;
/** Of texts on dark ground. */
const INK = '#EDEEF0';
/**
 * Colours of the owned amount: the first when it covers the cost, the second when it falls short.
 */
const ENOUGH = '#3BBF98';
const LACK = '#FF8080';

/** Explains a constellation, and lights, raises, refines or changes it. */
export class PetConstellationTips extends TipsBase<xingxiutipsUI, ShownConstellation> {
  constructor() {
    super(xingxiutipsUI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({
      itemCmdUpdateBagItem: this._checkTip,
      '13.71': ({ ret }) => {
        // A refused request leaves the window open, so the button must work again; a ret of 0
        // closes the window instead.
        this._ui.btnAct.disabled = false;
        if (!ret) this.closeMe();
      },
    });
  }

  /**
   * The drawing, the taps and the red dots read constell without a check, so an empty one is
   * turned away here.
   */
  openTips(info: ShownConstellation): void {
    if (info.constell) this.open(info);
  }

  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    _ui.boxXingxiu.isTips = false;
    // These three tie images to red dot types; whether a dot is wanted is decided in _checkTip.
    RDBinder.bindRD(_ui.imgActTip, RDType.PETCONSACTTIPS_TIP);
    RDBinder.bindRD(_ui.imgUpTip, RDType.PETCONSUPTIPS_TIP);
    RDBinder.bindRD(_ui.imgRefineTip, RDType.PETCONSREFINETIPS_TIP);
  }

  /**
   * Without a use type the view is the plain one: the two button boxes and the cost stay hidden.
   */
  private get _useType(): number {
    return this._info.useType ?? NOTGRAY_NOTBTN;
  }

  protected override renderInfo(): void {
    const { _ui, _useType: useType } = this;
    const cons = SysRef.petConstellationManager;
    const own = this._info.constell!;
    // Before it is lit it tells what it would do.
    const shown = own.lv ? own : (cons.getTplStrucData(own.sign, 1, useType) ?? own);
    _ui.boxXingxiu.dataSource = shown;
    _ui.labName.text = own.name;
    _ui.markAttr.text = `+${shown.wearMax}`;
    // Half faded while the level is 0, since the numbers beside them then tell of star 1 and not
    // of something owned.
    for (const label of [_ui.markAttr, _ui.labAttName, _ui.labAttr]) label.alpha = own.lv ? 1 : 0.5;
    _ui.listTalent.array = cons.getSkillList(shown.skill, own.lv, INK, 22).map((htmlDesc) => ({ htmlDesc }));
    _ui.boxTalent.visible = _ui.listTalent.array.length > 0;
    this._renderAttrs(own);
    this._renderCost(own);
    this._renderButtons(own);
    // The library leaves the red dots alone, as raising and refining aren't offered there.
    if (useType !== LIBRARY) this._checkTip();
  }

  /** One for each star that brings an attribute: the library shows which there are. */
  private _renderAttrs({ currLv, lv, sign }: Constellation): void {
    const { _ui } = this;
    const isLibrary = this._useType === LIBRARY;
    // Outside the library a random-attribute star stays in the list even if its randomAttr is
    // empty; the library drops such a star.
    const rows = PetConstellationTpl.getlistBySign(sign).filter(
      ({ isRandomAttr, randomAttr }) => isRandomAttr && (!isLibrary || randomAttr.length),
    );
    _ui.listBaseAttr.array = rows.map((row, i): TipAttr => {
      // Nothing refined at this star gives type 0, value 0 and isShowWu true, so the row is still
      // listed. In the library this holds for each row, whatever the player has.
      const refined = isLibrary ? undefined : SysRef.petConstellationManager.getRefineInfoBySignLv(sign, row.lv);
      return {
        currStar: isLibrary ? lv : currLv,
        star: row.lv,
        type: refined?.val2 ?? 0,
        value: refined?.val3 ?? 0,
        isShowWu: !refined,
        index: i + 1,
      };
    });
    // Must follow the filling of the list, because the fit is made to the rows it now holds.
    this.fit(_ui.listBaseAttr);
    _ui.boxXingxiuAttr.visible = rows.length > 0;
  }

  private _renderCost({ currLv, sign }: Constellation): void {
    const { _ui } = this;
    // The cost is that of star 1, the price of lighting. Once currLv is above 0 the list is empty,
    // cost is undefined and the labels are left as they are.
    const [cost] = currLv ? [] : (PetConstellationTpl.getlistByLvSign(1, sign)?.uplvCost ?? []);
    if (!cost) return;
    const { have = 0 } = QueryTools.getQuantityOfItems(cost.dwBaseId);
    _ui.labCurrNum.text = `${have}`;
    _ui.labMax.text = `${cost.dwCount}`;
    // An exact match is enough: with 5 owned and 5 needed the first colour is used, with 4 the
    // second.
    _ui.labCurrNum.color = have >= cost.dwCount ? ENOUGH : LACK;
  }

  private _renderButtons({ currLv, isCanRefine, isUplv, lv }: Constellation): void {
    const { _info, _ui, _useType: useType } = this;
    const isLibrary = useType === LIBRARY;
    const isPlain = useType === NOTGRAY_NOTBTN;
    // Lighting needs a constellation not yet lit, one that can rise, and a view other than the
    // library. With currLv 0 and isUplv false, btnSource shows in its place, so the two don't
    // appear together.
    _ui.btnAct.visible = !currLv && isUplv && !isLibrary;
    _ui.btnAct.disabled = false;
    _ui.btnSource.visible = !currLv && (isLibrary || !isUplv);
    _ui.labAcquired.visible = isLibrary && currLv > 0;
    // Reads back the visible flags set just above, so those three lines have to run first.
    _ui.boxBtn.visible = !isPlain && (_ui.btnAct.visible || _ui.btnSource.visible || _ui.labAcquired.visible);
    _ui.boxCost.visible = !isPlain && (isLibrary ? !currLv : !lv);
    // Only who knows the box can change what stands there.
    _ui.btnChange.visible = useType === NOTGRAY_CHANGE && !!_info.box;
    _ui.btnUpStar.visible = currLv > 0;
    _ui.btnRefine.visible = isCanRefine > 0;
    // Taken after the three flags are set; hidden buttons get no share of the width.
    const shown = [_ui.btnChange, _ui.btnUpStar, _ui.btnRefine].filter(({ visible }) => visible);
    _ui.boxBtn2.visible = !isPlain && !isLibrary && shown.length > 0;
    // Splits the width into equal parts and sets each button at the middle of its part. Two
    // buttons in a width of 400 get x 100 and 300; one alone gets 200.
    for (const [i, button] of shown.entries()) button.x = ((i * 2 + 1) * _ui.boxBtn2.width) / (shown.length * 2);
  }

  protected override mouse_click({ target }: PointerInput): void {
    // Taken before a handler runs, so what opens next doesn't depend on this window's data after
    // closeMe.
    const { box, constell } = this._info;
    const { correlaProp, sign } = constell!;
    this.tapped(target.name, {
      btnAct: () => {
        // The same request raises what is lit: a second tap would.
        if (this._ui.btnAct.disabled) return;
        this._ui.btnAct.disabled = true;
        // Noted before the request goes out; PetStarMapManager sets it back to 0 when the answer
        // is a failure.
        SysRef.petConstellationManager.lights = sign;
        this.sendRpcNotice('13.71', { operate: MapOper.RAISE, talentid: sign });
      },
      btnChange: () => this._leave(() => PetConstellationChange.getMe().open({ constell, box })),
      btnUpStar: () => this._leave(() => PetConstellationUpStar.getMe().open({ signId: sign })),
      btnRefine: () => this._leave(() => PetConstellationRefine.getMe().open({ signId: sign })),
      btnSource: () => this._leave(() => GetWayTip.getMe().openID(correlaProp)),
      labGet: () => this._leave(() => GetWayTip.getMe().openID(correlaProp)),
      labAttrLib: () => PetConstellationAttrLib.getMe().open({ signId: sign }),
      labSkills: () => PetConstellationExcluPanel.getMe().openBySign(sign),
    });
  }

  /**
   * Closes this window first and then opens the next, so the two don't overlap. The attribute
   * library and the skill panel skip this and open on top.
   */
  private _leave(to: () => void): void {
    this.closeMe();
    to();
  }

  /**
   * Asks the manager for the level instead of using the data the window was opened with, as the
   * bag may change while it is open. The first two dots exclude each other: level 0 can light the
   * first, a higher level the second.
   */
  private _checkTip(): void {
    const { sign } = this._info.constell!;
    const cons = SysRef.petConstellationManager;
    const lv = cons.getLvById(sign);
    const isUplv = cons.isUpLv(sign);
    RDBinder.invite(this, RDType.PETCONSACTTIPS_TIP, isUplv && lv === 0);
    RDBinder.invite(this, RDType.PETCONSUPTIPS_TIP, isUplv && lv > 0);
    RDBinder.invite(this, RDType.PETCONSREFINETIPS_TIP, cons.isCanRefine(sign));
  }
}
