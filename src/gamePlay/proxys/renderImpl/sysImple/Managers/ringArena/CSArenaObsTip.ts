import type { PointerInput } from '#engine';
import type { Bout, Duelist, Hand } from '#game';
import {
  CardFormatType,
  cardsAt,
  DisTool,
  HandCarrier,
  keepTick,
  ModelBox,
  modelOf,
  ownDuelist,
  playerDuelist,
  robotDuelist,
  StrTools,
  SysRef,
  TipsBase,
} from '#game';
import type { stDisplayInfo } from '#netData';
import { kuafuleitai3UI } from '#views';
import type { CSArenaBotTpl } from './CSArenaBotTpl';
import { CSArenaCmd } from './CSArenaCmd';
import { ATTACK, DEFENCE } from './ringRules';

/** Whom the player is about to challenge. */
interface Observed {
  readonly bot?: CSArenaBotTpl;
  readonly display?: stDisplayInfo;
  readonly rank: number;
  readonly point: number;
}

/** How many heroes stand in each line-up. */
const SIZES = [2, 4, 6];

/** Both sides' three line-ups, before the fights. */
export class CSArenaObsTip extends TipsBase<kuafuleitai3UI, Observed> {
  skip = false;
  private _carrier: HandCarrier | null = null;

  constructor() {
    super(kuafuleitai3UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ formatrefresh: this.refresh });
  }

  protected override initPanel(): void {
    super.initPanel();
    const exchange = (a: number, b: number): void =>
      SysRef.cardFormatManager.reqExchangeTeam(CardFormatType.CSARENA_ATK, a, b);
    this._carrier = new HandCarrier(this._ui.listBout, exchange);
    keepTick(this._ui.btnSkip, 'ringSkips', (on) => (this.skip = on));
  }

  /** The answer is still to come. */
  protected override mouse_click({ target }: PointerInput): void {
    const { btnChlg, btnChlg2, btnFmt } = this._ui;
    if (target === btnFmt) SysRef.cardFormatManager.openID(CardFormatType.CSARENA_ATK);
    if (target === btnChlg || target === btnChlg2) this._challenge();
  }

  protected override renderInfo(): void {
    const { _info, _ui } = this;
    const { bot, display, point } = _info;
    const score = StrTools.getLocalText(1477 /* 积分 &0& */, [point]);
    const theirs: Duelist = display?.simpleinfo
      ? playerDuelist(display.simpleinfo, CardFormatType.CSARENA_DEF, score)
      : robotDuelist(bot ?? { name: '', head: 1 }, bot?.cp ?? 0, `${bot?.typeName} · ${score}`);
    const mine = ownDuelist(CardFormatType.CSARENA_ATK);
    const { csArenaManager } = SysRef;
    _ui.labMine.text = mine.name;
    _ui.noteMine.text = StrTools.getLocalText(1477 /* 积分 &0& */, [csArenaManager.MyInfo?.mypoint ?? 0]);
    _ui.labTheirs.text = theirs.name;
    _ui.noteTheirs.text = theirs.note ?? '';
    _ui.modelMine.getComponent(ModelBox).show(modelOf(mine));
    _ui.modelTheirs.getComponent(ModelBox).show(modelOf(theirs));
    _ui.listBout.array = ATTACK.map((type, i): Bout => {
      const power = SysRef.cardFormatManager.getCP(type);
      return {
        number: i + 1,
        mine: { power, heroes: SysRef.cardFormatManager.getCardsOfType(type) },
        theirs: this._handOf(i),
        win: null,
      };
    });
    this._carrier?.bind();
    const { isFreeChlg } = csArenaManager;
    _ui.btnChlg.visible = _ui.boxCost.visible = !isFreeChlg;
    _ui.btnChlg2.visible = isFreeChlg;
    _ui.btnSkip.selected = this.skip;
  }

  checkDragSelect(y: number, index: number): void {
    this._carrier?.checkDragSelect(y, index);
  }

  checkDragBox(y: number, index: number): void {
    this._carrier?.checkDragBox(y, index);
  }

  private _handOf(i: number): Hand {
    const { bot, display } = this._info;
    if (bot)
      return { power: [bot.cp1, bot.cp2, bot.cp3][i], heroes: cardsAt([bot.fmt1, bot.fmt2, bot.fmt3][i], bot.level) };
    const type = DEFENCE[i];
    const { fightscore = [], hideinfo = [] } = display?.simpleinfo ?? {};
    const power = Number(fightscore[type] ?? 0);
    if (hideinfo[type]) return { power, heroes: [], hidden: SIZES[i] };
    return { power, heroes: display ? DisTool.getFormatInfo(display, type).filter(Boolean) : [] };
  }

  private _challenge(): void {
    const { bot, display, rank } = this._info;
    const target = bot
      ? { parm1: rank, parm2: bot.id }
      : { parm1: rank, targetonlyid: display?.simpleinfo?.onlyId ?? 0 };
    this.sendRpcNotice('31.3', { querytype: CSArenaCmd.TYPE_FIGHT, ...target });
  }
}
