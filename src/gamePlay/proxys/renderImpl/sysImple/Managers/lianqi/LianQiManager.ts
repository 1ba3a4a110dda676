/*
 * Runs the artifact page and connects the server's messages with what depends on them. Message
 * 30.21 brings the whole state: it goes into artifacts first, and then hero attributes, the page,
 * the red dots and an open refining dialog are brought up to date from there. The page draws the
 * shelves and, over the hearth, one chosen artifact with its gains and a button that leads to
 * refining. The choice and the level last drawn are kept here, apart from the server's state.
 */
import { Rectangle, Tween, timer } from '#engine';
import type { AttrEntry } from '#game';
import {
  AttrTip,
  AttrType,
  afterTables,
  CardJob,
  CardTool,
  IntroPanel,
  ManagerBase,
  RDBinder,
  SendMsgTools,
  SysRef,
  UITools,
  whenSeen,
} from '#game';
import { zhujuelianqiUI } from '#views';
import { Artifacts } from './Artifacts';
import type { LianQiTaoZhuangTpl } from './LianQiTaoZhuangTpl';
import { LianQiTpl } from './LianQiTpl';
import { LianQiUpLvTip } from './LianQiUpLvTip';

const RULES = 66410001; // 1. 英雄异宝的等级加在一起，够了就能开下一档神器。 2. 神器只强化对应职业的…
const ROLE_DOT = 7;
const DOT = 700007;
/** Ms in which colours rise. */
const RISES = 300;

/** The artifacts that the main character refines, grade by grade. All heroes of their jobs are stronger for them. */
export class LianQiManager extends ManagerBase<zhujuelianqiUI> {
  static override readonly FUN_ID = 66410000;
  readonly artifacts = new Artifacts();
  /** What floats over the hearth. */
  private _chosen = 0;
  /** As it was when it was last drawn. */
  private _shown: LianQiTpl | null = null;

  constructor() {
    super(zhujuelianqiUI);
  }

  protected override initManager(): void {
    super.initManager();
    // Hero attributes are asked for through this callback, so the artifacts' share is worked out
    // from the state held at that moment.
    CardTool.bindBounsAttrByID((onlyId) => this.getAttrsByID(onlyId));
    const check = afterTables(() => timer.callLater(this, this.checkTip));
    this.follow({
      '30.20': ({ ret }) => ret && SendMsgTools.msgByOper('30.20', ret),
      '30.21': (state) => {
        // Has to come first: the calls below work from this state.
        this.artifacts.update(state);
        CardTool.allAttrsChanged();
        this.refreshList();
        check();
        LianQiUpLvTip.getMe().renderPanel();
      },
      '2.47': check,
      itemCmdUpdateBagItem: check,
      masterLevelChange: check,
    });
    this.followOpen({ itemCmdUpdateBagItem: () => timer.callLater(this, this.refreshList) });
  }

  // --- What others ask
  getAttrsByID(onlyId: number): AttrEntry[] {
    const card = CardTool.getCard(onlyId);
    return card ? this.artifacts.getAttrByJob(card.job) : [];
  }
  getAttrByJob(job?: number): AttrEntry[] {
    return this.artifacts.getAttrByJob(job);
  }
  getSuitCond({ needLv }: LianQiTaoZhuangTpl): string {
    return `全部炼到${needLv}级`;
  }

  checkTip(): void {
    const isDue = SysRef.funcopenManager.sysAvailable(this.FUN_ID) && this.artifacts.canRaiseAny;
    // Both dots follow the same condition, so they can't disagree.
    for (const dot of [ROLE_DOT, DOT]) RDBinder.invite(this, dot, isDue);
  }

  // --- The page
  protected override initPanel(): void {
    const { _ui } = this;
    _ui.btnDetails.on('click', this, () => AttrTip.getMe().open({ attr: this.getAttrByJob() }));
    _ui.btnForge.on('click', this, () => LianQiUpLvTip.getMe().open({ sign: this.chosen }));
    _ui.btnTip.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
  }

  protected override afterOpen(): void {
    this.refreshList();
    const { x_list } = this._ui;
    const { chosen } = this;
    const now = x_list.array.findIndex(({ cells }) => cells.some(({ tpl }) => tpl.sign === chosen));
    UITools.reveal(x_list, now);
  }

  /** Until the player chooses, the first that can be refined. */
  get chosen(): number {
    const all = this.artifacts.grades.flatMap(({ cells }) => cells);
    // A choice wins, then the first artifact with a step to take, then simply the first. With no
    // artifacts at all the result is 0, and refreshList leaves the hearth as it is.
    const entry = all.find(({ tpl }) => tpl.sign === this._chosen) ?? all.find(({ isTip }) => isTip) ?? all[0];
    return entry?.tpl.sign ?? 0;
  }
  choose(sign: number): void {
    this._chosen = sign;
    this.refreshList();
  }

  /** Colours rise in what was made. */
  private _glow(): void {
    const { imgMist, imgThing } = this._ui;
    const { height, width } = imgThing;
    const colour = { share: 0 };
    const update = (): void => {
      // Runs from the full height down to 0. At height 400 and share 0.25, top is 300 and the
      // lowest 100 show in colour; at share 1 the clip goes and the mist is hidden.
      const top = height * (1 - colour.share);
      imgThing.clip = top > 0 ? new Rectangle(0, top, width, height - top) : null;
      imgMist.visible = top > 0;
    };
    // Hides the coloured picture before the first step of the tween.
    update();
    Tween.to(colour, { share: 1 }, RISES, { update });
  }

  refreshList(): void {
    if (!this.isOpen) return;
    const { _ui } = this;
    const { grades } = this.artifacts;
    _ui.x_list.array = grades;
    const sign = this.chosen;
    const entry = grades.flatMap(({ cells }) => cells).find(({ tpl }) => tpl.sign === sign);
    if (!entry) return;
    const { isTip, isUnlock, tpl } = entry;
    const next = tpl.UpedLv ? LianQiTpl.getlistByLvSign(tpl.UpedLv, sign) : null;
    _ui.imgMist.resID = _ui.imgThing.resID = `large_${tpl.icon}.webp`;
    // Only the same artifact at a higher level than last drawn glows; a first drawing or another
    // choice does not. The comparison has to come before _shown is replaced.
    const isGrown = this._shown?.sign === sign && this._shown.lv < tpl.lv;
    this._shown = tpl;
    if (isGrown) whenSeen(_ui, () => this._glow());
    _ui.labThing.text = tpl.name;
    _ui.labLevel.text = isUnlock ? `${tpl.lv}级` : '未炼成';
    _ui.labFor.text = `予全体${tpl.effectJob.map((job) => CardJob.getName(job)).join('、')}`;
    // These are the gains of the next level; at the top, those already held.
    _ui.labGain.text = (next ?? tpl).attrArr
      .map(({ type, value }) => `${AttrType.toName(type, false)} +${AttrType.toStr(type, value)}`)
      .join('  ');
    _ui.btnForge.label = next ? `炼到${next.lv}级` : '已圆满';
    _ui.imgForgeTip.visible = isTip;
  }
}
