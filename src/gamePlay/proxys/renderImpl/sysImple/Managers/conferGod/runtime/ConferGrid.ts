import { Box } from '#engine';
import type { Card } from '#game';
import { CardCamp, CardTool, SendMsgTools, StrTools, SysRef, setVisible, Texts } from '#game';
import { ConferBagTip } from '../ConferBagTip';
import type { ConferGodTpl } from '../ConferGodTpl';
import type { Condition } from '../conferRules';
import { UnlockType } from '../conferRules';

const texts = {
  share: 1797, // 水晶等级达到&0&级
  total: 1799, // &0&阵营英雄总星数达到&1&
  star: 1800, // &0&以上的&1&英雄
  build: 2630, // 封神台&0&级开放
  buildTip: 2631, // 封神台达到&0&级后开放
} as const;

export interface ConferSlot {
  /** From 1 on. */
  readonly index: number;
  readonly tpl: ConferGodTpl | null;
  readonly camp: number;
  readonly card?: Card | null;
  readonly isactive?: boolean;
}

/** A place of the altar. */
export class ConferGrid extends Box<ConferSlot> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, this._press);
  }

  override get dataSource(): ConferSlot | null {
    return super.dataSource;
  }
  override set dataSource(slot: ConferSlot | null) {
    super.dataSource = slot;
    if (!slot) return;
    const { camp, card = null, index, isactive = true, tpl } = slot;
    const { conferGodManager: altar } = SysRef;
    const lock = card ? null : altar.isSlotLocked(camp, index);
    const hero = this.nodes.card;
    hero.visible = !!card;
    hero.mouseEnabled = false;
    if (card) hero.dataSource = card;
    hero.gray = !isactive;
    const shows = {
      iMask: !!card && altar.getSameSign(card.Sign) !== card.OnlyID,
      lock: !!lock,
      plate: !!lock,
      add: !card && !lock,
      tip: !card && !lock && !!tpl && altar.getRedCampAndIdByCard(tpl),
    };
    setVisible(this.nodes, shows);
    this.nodes.back.gray = !!lock;
    this.nodes.labLock.text = lock ? reasonOf(lock, camp, texts.build) : '';
  }

  private _press(): void {
    const slot = this.dataSource;
    if (!slot?.tpl) return;
    const { camp, index, tpl } = slot;
    const lock = slot.card ? null : SysRef.conferGodManager.isSlotLocked(camp, index);
    if (!lock) ConferBagTip.getMe().open(slot);
    else if (tpl.locked) SendMsgTools.messageLocalText(Texts.COMING_SOON);
    else SendMsgTools.message(reasonOf(lock, camp, texts.buildTip));
  }
}

function reasonOf({ type, value }: Condition, camp: number, build: number): string {
  if (type === UnlockType.ShareLv) return StrTools.getLocalText(texts.share, [value]);
  if (type === UnlockType.TotalStar) return StrTools.getLocalText(texts.total, [CardCamp.getName3(camp), value]);
  if (type === UnlockType.BuildLev) return StrTools.getLocalText(build, [value]);
  return StrTools.getLocalText(texts.star, [CardTool.starWords(value), CardCamp.getNameTitle(camp, false)]);
}
