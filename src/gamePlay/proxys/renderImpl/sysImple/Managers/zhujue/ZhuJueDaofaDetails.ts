/*
 * Shows an art with its next step, which is activation, a stage or a star, and sends the request
 * for it. The reply updates the shared store first and then this panel, which reads the art from
 * that store again on each draw. A new stage is told at once; a new star plays an effect that
 * blocks the button, and is announced after a delay or on closing, whichever comes first.
 */
import { timer } from '#engine';
import type { ItemEntry, Raise, Reply, SkEffect } from '#game';
import {
  asThing,
  CoinType,
  EventSoundRes,
  MyLogicData,
  RaisePanel,
  ResGetTools,
  SendMsgTools,
  SkillTpl,
  StrTools,
  SysRef,
  ZhuJueDaofaTpl,
} from '#game';
import { zhujue3UI } from '#views';
import type { DaoArt } from './DaoArts';
import { isFinished } from './DaoArts';
import { DaofaStep } from './DaofaStep';
import { showStars } from './showStars';
import { stageOf } from './ZhuJueDowIcon';
import { ZhuJueLockTip } from './ZhuJueLockTip';

const ROSE = 943; // 升阶成功
const NEW_STAR = '1369';
const NEW_STAGE = '1368';
/** Ms until a new star is announced. */
const ANNOUNCED = 1400;
const labels: Readonly<Record<number, string>> = {
  [DaofaStep.ACTIVATE]: '激活',
  [DaofaStep.STAGE]: '升阶',
  [DaofaStep.STAR]: '升星',
};

/** An art of the main character, and its next step. */
export class ZhuJueDaofaDetails extends RaisePanel<DaoArt, zhujue3UI> {
  private _sk: SkEffect | null = null;
  private _soundEff: { stop(): void } | null = null;
  /** Has a new star that isn't announced yet. */
  private _news: ZhuJueDaofaTpl | null = null;

  constructor() {
    super(zhujue3UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '3.53': this._answered });
  }

  openWithInfo(art: DaoArt): void {
    this.open(art);
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnDetails.on('click', this, () => SysRef.zhujueDaofaSkillDetail.openBySign(this._info.sign));
  }

  protected override afterClose(): void {
    super.afterClose();
    // The main panel is redrawn here, as the art may have changed while this one lay open.
    SysRef.zhujue.renderPanel();
    this._soundEff?.stop();
    this._soundEff = null;
    this._sk?.dispose();
    // Frees the button even if the effect was cut short, so that it works at the next opening.
    this._rest();
    // Closing early brings a waiting announcement forward instead of losing it.
    this._announce();
  }

  protected get raise(): Raise {
    const art = this._art;
    // An art that isn't active shows no attributes of its own, only those that activation would
    // bring.
    const { act, tpl } = art;
    const next = this._next;
    const skill = SkillTpl.queryByIDNLevel(tpl.skillId, tpl.skillLev);
    return {
      thing: asThing(tpl.costItem[0]?.dwBaseId, { name: tpl.daofaName, icon: tpl.daIcon, quality: tpl.quality - 1 }),
      level: act ? wordsOf(art.star, stageOf(art)) : '未激活',
      attrs: act ? tpl.attr : [],
      note: skill?.effDesc ?? '',
      ...(next && {
        next: wordsOf(next.star, stageOf({ ...art, star: next.star, lev: next.stage })),
        nextAttrs: next.attr,
        costs: costsOf(next),
      }),
    };
  }

  protected override renderInfo(): void {
    super.renderInfo();
    const { _art: art, _ui } = this;
    const { restrict } = art.tpl;
    showStars(_ui.boxStars, art.star, art.maxStar);
    _ui.btnRaise.label = labels[this._step] ?? '';
    _ui.imgManJi.visible = !this._next;
    _ui.lbl_restrictVip.text = restrict > MyLogicData.VipLev ? `${StrTools.getVIPStr(restrict)}可用` : '';
  }

  protected ask(): void {
    this.sendRpcNotice('3.52', { index: this._info.sign, gradetype: this._step });
    this._soundEff = SysRef.soundCtrl.playEffectSound(EventSoundRes.FUNCTION_UP, true);
  }

  private get _art(): DaoArt {
    // Prefers the store's entry over the one given on opening, which may be out of date after a
    // raise.
    return SysRef.zhujue._daofaInfo[this._info.sign] ?? this._info;
  }
  private get _next(): ZhuJueDaofaTpl | null {
    const { _art: art } = this;
    // Null for a finished art, which removes next level and costs and shows the mark for the
    // maximum.
    return isFinished(art) ? null : ZhuJueDaofaTpl.getNextData(art.sign, art.star, art.lev, art.act);
  }
  private get _step(): number {
    const { act, star } = this._art;
    if (!act) return DaofaStep.ACTIVATE;
    // If the next row has star 3 and the art has 2, the step is STAR; if both have 2, it is STAGE.
    // Without a next row it falls to STAGE as well.
    return this._next && this._next.star > star ? DaofaStep.STAR : DaofaStep.STAGE;
  }

  /** Relics answer by the same command. */
  private _answered({ info, thecode }: Reply<'3.53'>): void {
    // A nonzero code is a refusal, and an index without an art in the store isn't meant for arts.
    if (thecode || !info || !SysRef.zhujue._daofaInfo[info.index]) return;
    // Runs even when the panel is closed or shows another art, and before refresh, which reads the
    // store.
    SysRef.zhujue.learned({ sign: info.index, lev: info.lev, star: info.star });
    if (!this.isOpen || info.index !== this._info.sign) return;
    this.refresh();
    // A nonzero lev in the reply is taken as a new stage; the star branch below is for lev 0.
    if (info.lev) {
      SendMsgTools.messageLocalText(ROSE);
      ResGetTools.playSkEffect(this._ui.boxShine, NEW_STAGE);
      return;
    }
    this._sk?.dispose();
    this._ui.btnRaise.mouseEnabled = false;
    this._sk = ResGetTools.playSkEffect(this._ui.boxShine, NEW_STAR, 'texiao', false, 0, true, () => this._rest());
    // No effect means no end callback, so the button is freed right away.
    if (!this._sk) this._rest();
    // Read after the store was updated, so this is the row of the new star.
    this._news = this._art.tpl;
    timer.once(ANNOUNCED, this, this._announce);
  }

  private _rest(): void {
    this._sk = null;
    this._ui.btnRaise.mouseEnabled = true;
  }

  private _announce(): void {
    // Both the timer and closing lead here. Clearing the timer and emptying _news keeps one star
    // from being announced twice.
    timer.clear(this, this._announce);
    const news = this._news;
    this._news = null;
    if (news) ZhuJueLockTip.getMe().open(news);
  }
}

/**
 * Star 3 and stage 2 give "3星2阶"; star 0 leaves out the first part and gives "2阶".
 */
const wordsOf = (star: number, stage: number): string => `${star ? `${star}星` : ''}${stage}阶`;

/** A single coin isn't worth a word. */
const costsOf = ({ costItem, costRes }: ZhuJueDaofaTpl): ItemEntry[] => [
  ...costItem,
  ...costRes.flatMap(([type, dwCount]) => (dwCount > 1 ? { dwBaseId: CoinType.getCoinItem(type), dwCount } : [])),
];
