import type { PointerInput, SoundChannel } from '#engine';
import { timer } from '#engine';
import type { Card } from '#game';
import {
  AttrType,
  CardCamp,
  CardJob,
  CardLibraTpl,
  CardSkillTips,
  CardTool,
  CardTpl,
  HeroFigure,
  ManagerBase,
  ModelBox,
  NetUtils,
  OpenGridTpl,
  oneOf,
  StrTools,
  SysRef,
  Texts,
  UIStage,
  ViewSwitcher,
} from '#game';
import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { yingxiongxinxi3UI } from '#views';
import { CardLibraCmd } from './CardLibraCmd';
import { ConferGodAttrTip } from './ConferGodAttrTip';
import { displayCard } from './galleryEntries';
import { neighbours } from './neighbours';

const UNLOCKS = 1257; // &0&
const CONDITION = 1258; // 解锁条件：&0&
const MET = '#3BBF98';
const MISSING = '#FF8080';
const STAR = { width: 36, height: 36, space: 0, isHero: true };
const TALENT = 3;
/** Where a tap lets the hero speak, in the panel. */
const BODY = { left: 210, right: 510, top: 200, bottom: 710 };
/** Ms between two taps that count. */
const TAPS = 1000;
/** Ms until the next line comes by itself. */
const SILENCE = 20_000;
const grounds: Readonly<Record<number, string>> = {
  [CardCamp.REN]: 'tujian_ren.png',
  [CardCamp.XIAN]: 'tujian_xian.png',
  [CardCamp.YAO]: 'tujian_yao.png',
  [CardCamp.SHEN]: 'tujian_shen.png',
  [CardCamp.MO]: 'tujian_mo.png',
};

/** A hero of the gallery in full, whether the player has it or not. */
export class LibraCardPanel extends ManagerBase<yingxiongxinxi3UI> {
  private _card: Card | null = null;
  private _figure: HeroFigure | null = null;
  private _voice: SoundChannel | null = null;
  private _tapped = Number.NEGATIVE_INFINITY;

  constructor() {
    super(yingxiongxinxi3UI);
  }

  protected override initManager(): void {
    this.followOpen({ [CardLibraCmd.RET_GET]: this._showTip, [CardLibraCmd.MSG_INFO]: this._showTip });
  }

  open(card: Card): void {
    const side = card === this._card?.Prev ? -1 : 1;
    const isOther = this.isOpen && card !== this._card;
    this._card = card;
    this.openMe();
    if (isOther) this._figure?.show(card, side);
  }

  /** By any of the hero's templates. */
  openByCardID(templateId: number): void {
    const row = CardLibraTpl.getCardLibInfoBySign(CardTpl.queryByID(templateId)?.sign ?? 0);
    if (row) this.open(displayCard(row));
  }

  override beforeOpen(): boolean {
    return this._card !== null;
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFriend(this, SysRef.cardFrame);
    if (neighbours.jzjctManager) UIStage.getMe().setFriend(this, neighbours.jzjctManager);
    this._figure = new HeroFigure(_ui, (way) => this._step(way === 1 ? 'Next' : 'Prev'));
    _ui.boxModel.visible = !GameArgs.args.isAudit;
    _ui.on('click', this, this._tap);
    const leads = {
      btnPrev: () => this._step('Prev'),
      btnNext: () => this._step('Next'),
      btnAttr: (card) => SysRef.cardAttrPanel.open({ card, confer: false }),
      btnFeature: (card) => neighbours.cardFeatureTip?.open({ card, noOperationBtn: true }),
      btnComment: (card) => SysRef.cardComment.open(card),
      btnLegend: (card) => SysRef.cardStory.open(card),
      btnConfer: (card) => ConferGodAttrTip.getMe().open(card),
      boxTalent: (card) => CardSkillTips.getMe().open({ showSkillCard: card, star: card.Star, sign: card.Sign }),
    } satisfies { [K in keyof yingxiongxinxi3UI]?: (card: Card) => unknown };
    for (const [button, lead] of Object.entries(leads) as [keyof typeof leads, (card: Card) => unknown][])
      _ui[button].on('click', this, () => this._card && lead(this._card));
  }

  protected override afterOpen(): void {
    const { _card: card } = this;
    if (!card) return;
    this._figure?.show(card);
    this.renderBase();
    this.playCardSound();
    this.every(SILENCE, this.loopPlaySound);
  }

  protected override afterClose(): void {
    this._voice?.stop();
    this._figure?.rest();
  }

  // --- Drawing
  renderBase(): void {
    const { _card: card, _ui } = this;
    if (!card) return;
    _ui.imgGround.resID = grounds[card.Camp] ?? '';
    _ui.boxCamp.getComponent(ViewSwitcher)?.changeView(`${card.Camp}`);
    _ui.labJob.text = `${CardCamp.getNameTitle(card.Camp, false)} · ${CardJob.getName(card.job)}`;
    _ui.labHeroTitle.text = card.Tpl.title;
    _ui.labName.text = card.Name;
    _ui.boxRiseLev.visible = card.isRise;
    _ui.listStar.visible = !card.isRise;
    if (card.isRise) _ui.labRiseLev.text = CardTool.getStarStr(card.Star);
    else _ui.listStar.render(card.Star, STAR);
    _ui.labLevel.text = StrTools.getLocalText(Texts.LEVEL, [card.Level]);
    _ui.labRank.text = StrTools.getLocalText(Texts.RANK, [card.Insqua]);
    _ui.boxModel.getComponent(ModelBox)?.show(card.Tpl.sceneModel);
    _ui.btnPrev.visible = card.Prev !== null;
    _ui.btnNext.visible = card.Next !== null;
    _ui.btnFeature.visible = neighbours.cardFeatureTip !== undefined;
    _ui.btnConfer.visible = !!card.Tpl.conferAttr;
    this._showSkills(card);
    this._showThings(card);
    this._showLock(card);
    this._showDeputies(card);
    this._showTip();
    this.updateCP();
  }

  updateCP(): void {
    const { _card: card, _ui } = this;
    if (!card) {
      NetUtils.submitErrorInfo(['LibraCardPanel.updateCP _card.Cp错误日志:', '_card is null :'].join('\n'));
      NetUtils.submitErrorImageOnce('_card.Cp问题');
      return;
    }
    _ui.labCP.text = groupDigits(card.Cp);
    _ui.listAttr.array = AttrType.filterAttrName(AttrType.getRoundAttrs(card.Attrs));
  }

  /** Three in the list, and the one that grows with the stars. */
  private _showSkills({ showSkills }: Card): void {
    const { _ui } = this;
    const talent = showSkills[TALENT];
    _ui.listSkill.array = showSkills.slice(0, TALENT);
    _ui.boxTalent.visible = !!talent?.baseInfo;
    _ui.imgTalent.resID = talent?.baseInfo ? `${talent.baseInfo.resID}.png` : '';
    _ui.labTalent.text = talent?.baseInfo?.name ?? '';
  }

  /** Its own treasure and artifact, which explain themselves. */
  private _showThings({ Sign, Tpl }: Card): void {
    const { boxFairy, boxJewel } = this._ui;
    const fairy = CardLibraTpl.getCardLibInfoBySign(Sign)?.fairy ?? 0;
    boxJewel.visible = Tpl.equipJewelId > 0;
    if (boxJewel.visible) boxJewel.dataSource = { dwBaseId: Tpl.equipJewelId, dwCount: 1 };
    boxFairy.visible = fairy > 0;
    if (boxFairy.visible) boxFairy.dataSource = { dwBaseId: fairy, dwCount: 1, param1: 0, onlyClose: true };
  }

  /** What a supreme hero asks for, also when it is reached. */
  private _showLock({ Sign }: Card): void {
    const { _ui } = this;
    const { cardLibraManager } = SysRef;
    const row = CardLibraTpl.getCardLibInfoBySign(Sign);
    const condition = cardLibraManager.getUnlockStrByHeroMap(row, true, false);
    const isMet = cardLibraManager.isUnlockByHeroMap(row);
    _ui.imgLockTip.visible = !isMet;
    _ui.imgLock.visible = false;
    _ui.labLock1.text = condition && StrTools.getLocalText(UNLOCKS, [row?.name ?? '']);
    _ui.labLock.text = condition && StrTools.getLocalText(CONDITION, [condition]);
    _ui.labLock1.color = _ui.labLock.color = isMet ? MET : MISSING;
  }

  private _showDeputies(card: Card): void {
    const { boxSis, sis1, sis2 } = this._ui;
    boxSis.visible = card.Star >= (OpenGridTpl.queryAllGrid(OpenGridTpl.TYPE.fukusho)[0]?.star ?? 0);
    if (!boxSis.visible) return;
    sis1.dataSource = { pos: 1, data: card };
    sis2.dataSource = { pos: 2, data: card };
  }

  private _showTip(): void {
    this._ui.imgTipLegend.visible = SysRef.cardLibraManager.isTip(this._card?.Sign ?? 0);
  }

  // --- Its voice
  playCardSound(): void {
    const lines = this._card?.Tpl.sound2.split('|').filter(Boolean) ?? [];
    this._voice?.stop();
    const line = oneOf(lines);
    this._voice = line ? SysRef.soundCtrl.playStoryEffSound(line) : null;
  }

  loopPlaySound(): void {
    if (this.isOpen && this._voice?.isStopped) this.playCardSound();
  }

  private _tap({ stageX, stageY, target }: PointerInput): void {
    const { _ui } = this;
    _ui.imgLock.visible = target === _ui.imgLockTip && !_ui.imgLock.visible;
    const { x, y } = _ui.globalToLocal(stageX, stageY);
    const isOnBody = x > BODY.left && x < BODY.right && y > BODY.top && y < BODY.bottom;
    if (!isOnBody || timer.now - this._tapped < TAPS) return;
    this._tapped = timer.now;
    this.playCardSound();
  }

  private _step(way: 'Next' | 'Prev'): boolean {
    const card = this._card?.[way];
    if (card) this.open(card);
    return !!card;
  }
}
