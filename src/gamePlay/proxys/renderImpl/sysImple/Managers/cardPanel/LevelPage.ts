import type { Label } from '#engine';
import { pointer } from '#engine';
import { getCurrencyStr, groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { splitAsInt } from '#src/game/orv/render/sysTools/utils/splitText';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import { QueryTools } from '#src/gamePlay/proxys/logicImpl/QueryTools';
import { single } from '#src/kelto/framework/single';
import type { yingxiongxinxiUI } from '#views';
import type { Card } from '../card/cardBase/Card';
import { CardTool } from '../card/cardBase/CardTool';
import { CardLevTpl } from '../card/tpl/CardLevTpl';
import { CardQuaTpl } from '../card/tpl/CardQuaTpl';
import { CardTpl } from '../card/tpl/CardTpl';
import { CoinType } from '../economy/CoinType';
import { leadToMore } from '../economy/leadToMore';
import { ItemTool } from '../item/ItemTool';
import { LevelSteps } from './LevelSteps';
import type { LevelUps } from './levelRules';
import { ANY_RANK, levelCap, rankProgress } from './levelRules';
import { RunningNumber } from './RunningNumber';
import { StarBook } from './StarBook';

const RAISE = 949; // 升级
const RAISE_BY = 950; // 升&0&级
const RAISE_ONCE = 62524002; // 升一级
const TO_RANK = 62524000; // 进阶 &0&/&1&
const STAR_FIRST = 62524001; // 升到&0&，等级上限随之提高
const SKILL_RANK = 62524003; // &0&阶解锁
const RANK = 62524004; // 进阶至&0&阶
const TASKS_FIRST = 62524023; // 再飞升一步，等级上限随之提高
const TO_STAR = 62524024; // 去升星
const TO_TASKS = 62524025; // 去飞升
const LENT = 62524022; // 等级由共鸣提供，取下后才能自己升级
const PAPER = { normal: '#242424', lack: '#C42424' };
/** The fields of the attributes that show. */
const attributes = { Life: 1, Attack: 2, Defence: 3, Speed: 8 } as const;
type Shown = keyof typeof attributes;

/** The star to which it can rise; 0 at its last. */
const nextStar = ({ CardID, Star }: Card): number => {
  const { newID = 0 } = single(StarBook).entryOf(CardID)?.starTpl ?? {};
  const star = CardTpl.queryByID(newID)?.star ?? 0;
  return star > Star ? star : 0;
};

/** At its last star it may still have tasks to win levels with. */
const hasTasks = ({ CardID, Task }: Card): boolean =>
  !!single(StarBook)
    .entryOf(CardID)
    ?.task.some((_, i) => !(Task & (1 << i)));

/** It will never be higher. */
const isGrown = (card: Card): boolean =>
  card.Level >= CardTool.getMaxLev(ANY_RANK, card.Star) + wonLevels(card) && !nextStar(card) && !hasTasks(card);

const nextLevel = (card: Card): CardLevTpl | null => (isGrown(card) ? null : CardLevTpl.queryByID(card.Level + 1));

const amountOf = (attrs: readonly AttrPair[], id: number): number => attrs.find(({ type }) => type === id)?.value ?? 0;

/** How much of an attribute a hero wins between two levels: percentages count there, too. */
const gainBetween = ([before, now]: readonly (readonly AttrPair[])[], type: number): number =>
  Math.round(amountOf(now, type)) - Math.round(amountOf(before, type));

/** Levels that its star tasks have won. */
const wonLevels = (card: Card): number => CardTool.getStarTaskLev(card, single(StarBook).entryOf(card.CardID));

export const capOf = (card: Card): number =>
  levelCap((rank) => CardTool.getMaxLev(rank, card.Star), card.Insqua, wonLevels(card));

/** Another hero or the crystal lends it its level: its own can't rise meanwhile. */
export const isLent = ({ Data }: Card): boolean => !!Data.own && !Data.LianJieStarLev;

/** The rank that the hero needs before it can go on. */
export const nextRank = (card: Card): CardQuaTpl | null => {
  const level = nextLevel(card);
  const isNeeded = level && level.insqua > card.Insqua && card.Level >= capOf(card);
  return isNeeded ? CardQuaTpl.queryByID(card.Insqua + 1) : null;
};

export const rankCosts = (rank: CardQuaTpl): [id: number, count: number][] =>
  [rank.costWealth, rank.costItem]
    .filter(Boolean)
    .map((text) => splitAsInt(text))
    .map(([id, count]) => [id, count]);

/** The hero's level, what it can do, and the buttons that raise it. */
export class LevelPage {
  private readonly _numbers = new Map<string, RunningNumber>();
  private _card: Card | null = null;
  private readonly _steps: LevelSteps;
  /** The level that shows. */
  private _level = 0;
  /** The level last asked for. */
  private _asked = 0;
  /** Its next rank was asked for. */
  private _ranks = false;

  constructor(
    private readonly _ui: yingxiongxinxiUI,
    /** Asks for a level; 0 asks for the next rank. */
    private readonly _ask: (level: number) => void,
    private readonly _ups: (card: Card) => LevelUps | null,
  ) {
    this._steps = new LevelSteps(_ui);
    _ui.btnLevOne.on('click', this, () => this._raise(1));
    _ui.btnLevOne.on('mouseup', this, this.showCosts);
    _ui.btnLevUp.on('click', this, () => this._raise(this._card ? (this._ups(this._card)?.time ?? 1) : 0));
    _ui.btnQua.on('click', this, this._promote);
  }

  /** `isOther`: its numbers don't run there from those of the hero before. */
  show(card: Card, isOther: boolean): void {
    const { _ui } = this;
    this._card = card;
    if (isOther) {
      this._asked = 0;
      this._ranks = false;
      for (const number of this._numbers.values()) number.forget();
      this._steps.stop();
    } else if (card.Level > this._level) this._climb(card, this._level);
    // A level that was lent is gone, and what was asked for beyond it.
    else if (card.Level < this._level) this._asked = 0;
    this._level = card.Level;
    this._number('labLevel').show(card.Level);
    const cap = CardTool.getMaxLev(ANY_RANK, card.Star) + wonLevels(card);
    _ui.labMaxLevel.text = `/${cap}`;
    this._showWay(card);
    this._showAttributes(card);
    this._showSkills(card);
    this.showCosts();
  }

  showCosts(): void {
    const { _card: card, _ui } = this;
    if (!card) return;
    const level = nextLevel(card);
    const rank = nextRank(card);
    const star = rank ? rank.star : (level?.star ?? 0);
    const needsStar = !!level && (rank ? star > card.Star : card.Level >= capOf(card));
    const isOwned = card.OnlyID !== 0;
    const lent = isLent(card);
    const isTop = lent || !level || needsStar;
    _ui.boxTop.visible = isOwned && isTop;
    _ui.boxQua.visible = isOwned && !isTop && !!rank;
    _ui.boxLevUp.visible = isOwned && !isTop && !rank;
    const canRise = nextStar(card) > 0;
    const first = canRise
      ? StrTools.getLocalText(STAR_FIRST, [CardTool.starWords(Math.max(star, card.Star + 1))])
      : StrTools.getLocalText(TASKS_FIRST);
    _ui.labTop.text = StrTools.getLocalText(lent ? LENT : Texts.TOP_LEVEL);
    if (level && !lent) _ui.labTop.text = first;
    _ui.btnToStar.visible = !!level && !lent;
    _ui.btnToStar.label = StrTools.getLocalText(canRise && !card.isRise ? TO_STAR : TO_TASKS);
    if (rank) this._showRank(rank);
    this._showLevels(card, level?.cost2 ?? []);
  }

  /** The server has answered; true when the hero has its next rank. */
  answered(isDone: boolean): boolean {
    const isRank = isDone && this._ranks;
    this._ranks = false;
    if (!isDone) this._asked = 0;
    return isRank;
  }

  stop(): void {
    this._steps.stop();
    this._card = null;
  }

  private _number(field: 'labLevel' | `lab${Shown}`): RunningNumber {
    const known = this._numbers.get(field);
    if (known) return known;
    const made = new RunningNumber(this._ui[field]);
    this._numbers.set(field, made);
    return made;
  }

  private _climb(card: Card, from: number): void {
    const levels = [card.grown({ lev: from }).Attrs, card.Attrs];
    const gains = { life: gainBetween(levels, attributes.Life), attack: gainBetween(levels, attributes.Attack) };
    this._steps.play({ model: card.Tpl.sceneModel, from, to: card.Level, ...gains });
  }

  /** How far it is to the next rank. The last one leads nowhere. */
  private _showWay({ Insqua, Level }: Card): void {
    const { barExp, labExp } = this._ui;
    const [begin, end] = [Insqua, Insqua + 1].map((rank) => CardQuaTpl.queryByID(rank)?.level);
    const { done, of } = rankProgress(Level, begin ?? 0, end ?? 0);
    barExp.value = end ? done / of : 1;
    labExp.text = end ? StrTools.getLocalText(TO_RANK, [done, of]) : '进阶已满';
  }

  private _showAttributes(card: Card): void {
    const { _ui } = this;
    const levels = [card.Attrs, card.grown({ lev: card.Level + 1 }).Attrs];
    for (const [field, type] of Object.entries(attributes) as [Shown, number][]) {
      this._number(`lab${field}`).show(Math.round(amountOf(card.Attrs, type)));
      const more = gainBetween(levels, type);
      _ui[`up${field}`].visible = more > 0 && !!nextLevel(card);
      _ui[`lab${field}Up`].text = `+${groupDigits(more)}`;
    }
  }

  private _showSkills(card: Card): void {
    const ranks = (card.Tpl.showSkills ?? '').split('|').map((skill) => Number(skill.split('_')[2] ?? 0));
    for (const i of [0, 1, 2] as const) {
      const box = this._ui[`boxSkill${i}`];
      const skill = card.showSkills[i];
      box.visible = !!skill?.baseInfo;
      this._ui[`lockSkill${i}`].visible = box.visible && !skill.act;
      if (!skill) continue;
      box.dataSource = skill;
      const name = box.nodes.name;
      if (name && !skill.act) name.text = StrTools.getLocalText(SKILL_RANK, [ranks[i]]);
    }
  }

  /** One level's costs, and those of all levels that the player can pay for. */
  private _showLevels(card: Card, [first, second]: readonly AttrPair[]): void {
    const { _ui } = this;
    const ups = this._ups(card);
    const write = (label: Label, count: number, type: number): void => {
      label.text = getCurrencyStr(count);
      label.color = CoinType.getCoinNum(type) < count ? PAPER.lack : PAPER.normal;
    };
    write(_ui.boxCost1, first?.value ?? 0, first?.type ?? 0);
    write(_ui.boxCost2, second?.value ?? 0, second?.type ?? 0);
    write(_ui.labSum1, ups?.sum1 ?? first?.value ?? 0, first?.type ?? 0);
    write(_ui.labSum2, ups?.sum2 ?? second?.value ?? 0, second?.type ?? 0);
    const isMany = !!ups && ups.time > 1;
    _ui.btnLevUp.label = isMany
      ? StrTools.getLocalText(RAISE_BY, [ups.time])
      : StrTools.getLocalText(ups ? RAISE_ONCE : RAISE);
    // Both would do the same. A held button stays until it is let go.
    _ui.boxLevOne.visible = isMany || pointer.holds(_ui.btnLevOne);
    _ui.btnLevUp.gray = !ups;
    _ui.imgTipUp.visible = !!ups && _ui.boxLevUp.visible;
  }

  private _showRank(rank: CardQuaTpl): void {
    const { _ui } = this;
    const costs = rankCosts(rank);
    _ui.btnQua.label = StrTools.getLocalText(RANK, [rank.id]);
    for (const i of [0, 1] as const) {
      const box = _ui[`costQua${i}`];
      box.visible = i < costs.length;
      if (!costs[i]) continue;
      const [dwBaseId, dwCount] = costs[i];
      box.setItem({ dwBaseId, dwCount });
    }
    const { enough } = QueryTools.isObjectEnough({ arrCost: costs });
    _ui.btnQua.gray = !enough;
    _ui.imgTipQua.visible = enough;
  }

  /** Taps count also while the server hasn't answered the last one. */
  private _raise(levels: number): void {
    const { _card: card } = this;
    const costs = card && nextLevel(card)?.cost2;
    if (!costs || !this._canPay(costs.map(({ type, value }) => [type, value]))) return;
    const most = card.Level + (this._ups(card)?.time ?? 0);
    const before = Math.max(card.Level, this._asked);
    const level = Math.min(most, before + levels);
    if (level <= before) return;
    this._asked = level;
    this._ask(level);
  }

  private _promote(): void {
    const rank = this._card && nextRank(this._card);
    if (!rank || this._ranks || !this._canPay(rankCosts(rank))) return;
    this._ranks = true;
    this._ask(0);
  }

  /** Otherwise the player hears what is short, and where to get it. */
  private _canPay(arrCost: readonly (readonly number[])[]): boolean {
    const { enough, id = 0 } = QueryTools.isObjectEnough({ arrCost });
    if (enough) return true;
    SendMsgTools.messageLocalText(Texts.NOT_ENOUGH, [QueryTools.getQuantityOfItems(id).name]);
    const lacks = arrCost.map(([key, val]) => ({ key, val }));
    if (!pointer.holds(this._ui.btnLevOne) && !ItemTool.checkIsShowRmbItemTip(lacks, this._card)) leadToMore(id);
    return false;
  }
}
