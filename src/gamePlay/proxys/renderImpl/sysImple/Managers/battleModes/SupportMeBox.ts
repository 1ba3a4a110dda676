/*
 * Draws a hero in one of two roles, told apart by `isHire`: another player's hero to borrow, or an
 * own one to lend. The button's label and state come from the entry, and a tap sends the matching
 * request. The box changes nothing itself; a new entry has to bring the new state.
 */
import { Box } from '#engine';
import type { stDispatchSimple } from '#netData';
import { getCurrencyStr } from '#src/game/orv/render/sysTools/utils/numberWords';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { SysRef } from '../../SysRef';
import { CardTool } from '../card/cardBase/CardTool';

/**
 * Partial because own heroes are put together from a few card fields only, hence the fallbacks
 * below.
 */
export type pbSupportSimple = Partial<stDispatchSimple>;

/** A hero to hire, or an own one to lend. */
interface SupportHero {
  readonly hero: pbSupportSimple;
  /** The mode, of `SupportFuncType`. */
  readonly type: number;
  readonly isHire: boolean;
  /** How many of the day are gone. */
  readonly taken: number;
}

const HIRED = 1072; // 已借用
const HIRE = 443; // 选择
const LENT = 1074; // 已助战
const LEND = 1075; // 助战
const jobs = ['tank', 'war', 'mage', 'priest'];

export class SupportMeBox extends Box<SupportHero> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnChoose.on('click', this, this._choose);
  }

  override set dataSource(entry: SupportHero) {
    super.dataSource = entry;
    if (!entry) return;
    const { hero, isHire, taken } = entry;
    const { getLocalText } = StrTools;
    const card = CardTool.genCard(hero.cardid ?? 0);
    const icon = this.nodes.boxCard;
    icon.canOperate = false;
    icon.dataSource = { dwBaseId: 0, dwCount: 1, card };
    this.nodes.labName.text = `【${card.Name}】`;
    // A hero to hire names its owner, an own one its level.
    this.nodes.labOthersName.text = isHire ? (hero.szName ?? '') : `${hero.cardLev}级`;
    this.nodes.labCP.text = getCurrencyStr(Number(hero.scoreVal ?? 0));
    this.nodes.imgJob.skin = `ui/kit/job-${jobs[card.job] ?? jobs[0]}.png`;
    // Only a hire can be too strong, and a missing `canHire` counts as a no. The button then gives
    // way to the notice.
    const isTooStrong = isHire && !hero.canHire;
    this.nodes.labOverCP.visible = isTooStrong;
    const button = this.nodes.btnChoose;
    button.visible = !isTooStrong;
    // One hero taken blocks the buttons of the whole list, not just its own; `hashire` blocks this
    // hero even when `taken` is 0.
    button.disabled = taken > 0 || !!hero.hashire;
    const hiring = hero.hired ? HIRED : HIRE;
    const lending = hero.support ? LENT : LEND;
    button.label = getLocalText(isHire ? hiring : lending);
  }

  private _choose(): void {
    const { hero, isHire, taken, type: fromType } = this.dataSource;
    if (taken > 0) return;
    const { cardonlyid: cardonlyId, onlyId } = hero;
    // A hire must name the owner as well as the card; for lending, the card is enough.
    if (isHire) SysRef.sendRpcNotice('13.12', { onlyId, cardonlyId, fromType });
    else SysRef.sendRpcNotice('13.11', { cardonlyId, fromType });
  }
}
