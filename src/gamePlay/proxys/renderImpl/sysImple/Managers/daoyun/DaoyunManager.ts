/*
 * Connects the heroes' talents with the rest of the game: it gives `CardTool` their attributes,
 * power and returns, opens the tip, and sends the three operations as "3.209". All requests pass
 * through `_ask`, and none changes a card here. `_answered` turns a success into the notices that
 * the talent windows follow. A reset also needs `_back`, which is filled before the request and
 * shown after the answer.
 */
import type { AttrEntry, Card, ItemEntry, Reply, SkillEntry } from '#game';
import {
  AttrType,
  CardPanel,
  CardTool,
  ItemGetPanel,
  leadToMissing,
  ManagerBase,
  MyLogicData,
  SendMsgTools,
  SkillTpl,
  SysRef,
  Texts,
} from '#game';
import type { stBaseItemInfo } from '#netData';
import { DaoYunTip } from './DaoYunTip';
import { DaoYunTpl } from './DaoYunTpl';
import { DaoyunOper } from './DaoyunOper';
import { nextOf } from './nextOf';

const TOO_FEW_STARS = 1186; // 英雄达到&0&后才能升级
const TOO_FEW = 794; // 材料不足

/** Talents of ascended heroes, one each: what they give, and how they grow. */
export class DaoyunManager extends ManagerBase {
  static override readonly FUN_ID = 197;
  /** What the reset that was asked for gives back. */
  private _back: readonly ItemEntry[] = [];

  protected override initManager(): void {
    // An id without a card ends in `attrsIn(undefined)`, which gives no attributes.
    CardTool.bindBounsAttrByID((onlyId) => attrsIn(CardTool.getCard(onlyId)?.Data.daoyun));
    CardTool.bindBounsAttr(({ daoyun }) => attrsIn(daoyun));
    CardTool.bindBonusCP(({ daoyun }) => talentsIn(daoyun));
    // A hero that is used up returns the same sum as a reset at its level would.
    CardTool.bindReturns(({ Data }) =>
      talentsIn(Data.daoyun).flatMap(({ dwBaseId, dwLevel }) => DaoYunTpl.spentOn(dwBaseId, dwLevel)),
    );
    this.follow({ '3.209': this._answered });
  }

  override beforeOpen(): boolean {
    return SysRef.funcopenManager.panelCanOpen(this.FUN_ID, true);
  }

  /** Shows the talent of the hero on screen; from elsewhere, that of the strongest hero that has one. */
  override openMe(): boolean {
    if (!this.beforeOpen()) return false;
    const heroes = CardPanel.getMe();
    // A hero panel that is already open keeps its hero, even one without a talent; the message
    // below then appears instead of the tip.
    if (!heroes.isOpen) heroes.openCard(CardTool.getSortCpCards(true).find(hasTalent) ?? null);
    const { card } = heroes;
    if (card && hasTalent(card)) DaoYunTip.getMe().open(card);
    else SendMsgTools.messageLocalText(Texts.OPENS_AT_HERO, [CardTool.starWords(CardTool.riseStar)]);
    return DaoYunTip.getMe().isOpen;
  }

  /** The worn talent can rise now. */
  checkTip(card: Card): boolean {
    const next = nextOf(card);
    const isOpen = SysRef.funcopenManager.sysAvailable(this.FUN_ID);
    // The same conditions as in `upGrade`, without its messages, so both have to change together.
    return isOpen && !!next && card.Star >= next.condition && !MyLogicData.isNotEnough(next.itemCost);
  }

  /** What ascension brings heroes of a job. */
  firstOf(job: number): { readonly worn: stBaseItemInfo; readonly attrs: readonly AttrEntry[] } | null {
    // The first row of the job at level 1, in the table's order; a job without rows gives null.
    const [first] = DaoYunTpl.getTplByJob(job);
    const worn = first && { itemid: first.skillId, itemcount: first.lev };
    return worn ? { worn, attrs: attrsIn(worn) } : null;
  }

  upGrade(card: Card): void {
    const next = nextOf(card);
    if (!next) return;
    // Stars are checked before materials, so a hero that lacks both is told about the stars.
    if (card.Star < next.condition) SendMsgTools.messageLocalText(TOO_FEW_STARS, [CardTool.starWords(next.condition)]);
    else if (MyLogicData.isNotEnough(next.itemCost)) {
      SendMsgTools.messageLocalText(TOO_FEW);
      leadToMissing(next.itemCost);
    } else this._ask(DaoyunOper.UPGRADE, card.OnlyID);
  }

  changeDaoYun(skillid: number, heroonlyid: number): void {
    // The two ids change places on the way to `_ask`. Both are plain numbers, so the type checker
    // would not notice a mix-up.
    this._ask(DaoyunOper.CHANGE, heroonlyid, skillid);
  }

  reset(heroonlyid: number): void {
    const { DaoyunSkillId = 0, DaoyunSkillLev = 0 } = CardTool.getCard(heroonlyid) ?? {};
    // Reckoned before asking, because the card may already be back at level 1 when the answer is
    // handled.
    this._back = DaoYunTpl.spentOn(DaoyunSkillId, DaoyunSkillLev);
    this._ask(DaoyunOper.RESET, heroonlyid);
  }

  private _ask(operate: number, heroonlyid: number, skillid = 0): void {
    this.sendRpcNotice('3.209', { operate, heroonlyid, skillid });
  }

  private _answered({ operate, ret }: Reply<'3.209'>): void {
    // Anything but 0 is a refusal: it is reported, and no notice goes out, so open windows stay as
    // they are.
    if (ret) {
      SendMsgTools.msgByOper('3.209', ret);
      return;
    }
    SysRef.sendCall('daoyun_upgrade', { operate });
    SysRef.sendCall('daoyun_refresh', null);
    if (operate === DaoyunOper.RESET) ItemGetPanel.showPanel(this._back);
  }
}

const hasTalent = ({ DaoyunSkill }: Card): boolean => !!DaoyunSkill;

/**
 * The item pair carries a talent: `itemid` is the skill and `itemcount` its level, so a count of 3
 * means level 3. No pair, or an id of 0, gives an empty list, which adds nothing for the callers.
 */
const talentsIn = (worn?: stBaseItemInfo | null): SkillEntry[] =>
  worn?.itemid ? [{ dwBaseId: worn.itemid, dwLevel: Number(worn.itemcount) }] : [];

const attrsIn = (worn?: stBaseItemInfo | null): AttrEntry[] =>
  talentsIn(worn).flatMap(({ dwBaseId, dwLevel }) =>
    AttrType.splitAsArr(SkillTpl.queryByIDNLevel(dwBaseId, dwLevel)?.attrs ?? ''),
  );
