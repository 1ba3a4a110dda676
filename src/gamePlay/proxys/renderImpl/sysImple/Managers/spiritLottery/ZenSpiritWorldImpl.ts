import type { PointerInput } from '#engine';
import type { DrawTarget } from '#game';
import {
  ActivitySubTpl,
  ActivityType,
  chancesIn,
  FeatureTool,
  GamePlayTpl,
  getRecStr,
  IntroPanel,
  ItemTpl,
  NewSerType,
  PetTpl,
  petSkills,
  SendMsgTools,
  StrTools,
  sureWithin,
  TaskLotteryTab,
  TplTable,
} from '#game';
import type { stFightGhostAppearSync } from '#netData';
import { huodongzi27UI } from '#views';
import type { ZenSpiritWorldManager } from './ZenSpiritWorldManager';
import { ZenSpiritWorldTaskTpl } from './ZenSpiritWorldTaskTpl';

const { RELIC_ZLXS_LOTTERY, RELIC_ZLXS_LOTTERY_GIFT, RELIC_ZLXS_LOTTERY_RWD, RELIC_ZLXS_LOTTERY_TASK } = NewSerType;
const INCENSE = 792;
const FREE = 67240001;
const PRICE = 67240002;
const CAP = 67240003; // 每日最多用鸣玉唤灵的次数
const CYCLE = 67240004; // 唤灵这么多次，必有一次大份的灵宠碎片
const JADE_LEFT = 709; // 今日还可用鸣玉点&0&炷
/** What the server answers when jade pays no more today. */
const CAPPED = 7;
const CALLED = 753; // 累计唤灵
const TIP = 755; // 次数够了，点一下礼物就能领取
const RULES = 1221; // 1. 每日可以免费点一炷，之后用唤灵香；香不够时用鸣玉，每日至多50炷。 2. …
const INK = '#493333';

/** A shrine in the hills: smoke rises, and a spirit may follow it. */
export class ZenSpiritWorldImpl extends TaskLotteryTab<huodongzi27UI, stFightGhostAppearSync> {
  declare readonly Master: ZenSpiritWorldManager;
  protected readonly reveal = { effect: '1372', motion: 'texiao' };
  protected readonly command = '28.163';
  protected readonly taskType = RELIC_ZLXS_LOTTERY_TASK;
  private _model: ReturnType<typeof FeatureTool.getUIModel> | null = null;

  constructor(master: ZenSpiritWorldManager) {
    super(ActivityType.RELIC_ZLXS_LOTTERY, RELIC_ZLXS_LOTTERY, master, huodongzi27UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({
      '28.163': (body) => this.answered(body, (nType) => this.sendMsgRelicSkinLottery(nType)),
      '28.164': this.told,
    });
  }

  protected get taskRows(): readonly ZenSpiritWorldTaskTpl[] {
    return TplTable.getTbl(ZenSpiritWorldTaskTpl).getFlattenList();
  }
  protected get purse() {
    const [item, free, price] = [INCENSE, FREE, PRICE].map(GamePlayTpl.queryValueByID);
    const { freetime = free } = this._relicInfo ?? {};
    return { item, free: free - freetime, jade: this._jadeLeft ? price : 0 };
  }
  /** Draws that jade still pays today. */
  private get _jadeLeft(): number {
    return Math.max(0, GamePlayTpl.queryValueByID(CAP) - (this._relicInfo?.ybtimes ?? 0));
  }
  protected get parts() {
    const { _ui } = this;
    return {
      costs: [_ui.boxCost1, _ui.boxCost10] as const,
      free: [_ui.boxLabFree, _ui.imgTipFree],
      ten: _ui.imgTipUp,
      stage: _ui.boxEff,
      next: { box: _ui.imgItem, icon: _ui.iconTarget, progress: _ui.labCnt, reached: _ui.imgTip },
    };
  }
  protected override get goalType(): number {
    return RELIC_ZLXS_LOTTERY_RWD;
  }
  /** The first that isn't reached. */
  protected override get nextGift(): DrawTarget | undefined {
    const { targets } = this.round;
    return targets.find(({ count }) => count > this.drawn) ?? targets.at(-1);
  }

  protected override get goalWords() {
    return [StrTools.getLocalText(CALLED), StrTools.getLocalText(TIP)] as const;
  }

  get odds() {
    const [row] = ActivitySubTpl.queryByMainID(this._subid);
    const chances = chancesIn(row?.bgRes ?? '');
    const pieces = chances.filter(({ item }) => item === Number(row?.desc));
    const most = Math.max(...pieces.map(({ count }) => count));
    const prize = `${ItemTpl.queryByID(pieces[0]?.item ?? 0)?.name ?? ''}×${most}`;
    return { chances, sure: sureWithin(prize, GamePlayTpl.queryValueByID(CYCLE), this._relicInfo?.baoditimes ?? 0) };
  }

  // --- The panel
  protected override initPanel(): void {
    super.initPanel();
    this._ui.labRecord.on('click', this, this.openRecords);
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _ui } = this;
    if (target === _ui.btn1) this.sendMsgRelicSkinLottery(0);
    else if (target === _ui.btn10) this.sendMsgRelicSkinLottery(1);
    else if (target === _ui.btnIntro) IntroPanel.getMe().showIntro(RULES);
    else if (target === _ui.btnTask) this.Master.jumpToBottomView(this.MAIN_TYPE, RELIC_ZLXS_LOTTERY_TASK);
    else if (target === _ui.btnGift) this.Master.jumpToBottomView(this.MAIN_TYPE, RELIC_ZLXS_LOTTERY_GIFT);
  }

  selectTab(): void {
    this.Master.jumpToBottomView(this.MAIN_TYPE, this.SUB_TYPE);
  }

  /** Once (0) or ten times (1). */
  sendMsgRelicSkinLottery(nType: number): void {
    if (this._canDraw(nType)) this.draw(nType);
    else SendMsgTools.msgByOper(this.command, CAPPED);
  }

  private _canDraw(nType: number): boolean {
    const draws = nType ? 10 : 1;
    return this.holds(draws) || (!nType && this.purse.free > 0) || this._jadeLeft > 0;
  }

  protected override refreshCost(): void {
    super.refreshCost();
    this._ui.btn1.gray = !this._canDraw(0);
    this._ui.btn10.gray = !this._canDraw(1);
  }

  // --- What it shows
  protected override setRevealing(on: boolean): void {
    super.setRevealing(on);
    // It has smelled the incense.
    if (on) this._model?.gotoAndPlay(false, 'cast1');
  }

  protected override renderPanel(): void {
    super.renderPanel();
    const { _relicInfo: state, _ui } = this;
    _ui.btnGift.visible = !this.Master.zenSpiritGift.isShut;
    if (!state) return;
    _ui.labYbTime.innerHTML = StrTools.formatHTML(StrTools.getLocalText(JADE_LEFT, [this._jadeLeft]));
    _ui.labTime1.text = `${Math.max(1, GamePlayTpl.queryValueByID(CYCLE) - state.baoditimes)}`;
    const newest = state.svrlogs.slice(-2).reverse();
    _ui.listRecord.array = newest.map((win) => getRecStr(win, true, 0, INK, '#87655e'));
    _ui.imgTipTask.visible = this.getTaskRed();
    this._renderPet();
  }

  /** The spirit that the smoke may bring. */
  private _renderPet(): void {
    const { _ui } = this;
    const [row] = ActivitySubTpl.queryByMainID(this._subid);
    const pet = PetTpl.queryByID(Number(row?.desc ?? 0));
    _ui.imgSkinName.text = pet?.name ?? '';
    _ui.listSkill.array = pet ? petSkills(pet) : [];
    if (this._model?.resID === `${pet?.uiModel}`) return;
    this._model?.destroy();
    this._model = pet && _ui.boxPetModel.addChild(FeatureTool.getUIModel(pet.uiModel));
  }
}
