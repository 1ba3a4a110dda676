import type { Card } from '#game';
import { AdvFmtManager, AdvFmtType, CardTool, MyLogicData, neighboursOf, SendMsgTools } from '#game';
import { PillarCode } from './pillarRules';
import { SG_GodCastCmd } from './SG_GodCastCmd';

/** The divine pillar: what it has used up may not come again. */
const neighbours = neighboursOf<{
  readonly sg_godCastManager?: {
    isNotForbid(card: Card): boolean;
    isCanWearDaoFa(sign: number): boolean;
    getGuardianIds(): readonly number[];
  };
}>();

/** The line-up of the divine pillar, with heroes that guild mates lend. */
export class GodCastSupportFormatManager extends AdvFmtManager {
  /** Those that may still fight come first. */
  protected override get listed(): readonly Card[] {
    const listed = super.listed;
    const pillar = neighbours.sg_godCastManager;
    if (this._fmtType !== AdvFmtType.TAXIANTU || !pillar) return listed;
    return listed.toSorted((a, b) => Number(pillar.isNotForbid(b)) - Number(pillar.isNotForbid(a)));
  }

  /** Who has won a battle of the floor rests. */
  override addCard(card: Card): boolean {
    const isOurs = this._fmtType === AdvFmtType.TAXIANTU;
    if (!isOurs || neighbours.sg_godCastManager?.isNotForbid(card) !== false) return super.addCard(card);
    SendMsgTools.msgByOper(SG_GodCastCmd.REQ_OPER, PillarCode.EC_USED);
    return false;
  }

  override getBagFreeDaoFa(): ReturnType<AdvFmtManager['getBagFreeDaoFa']> {
    return super.getBagFreeDaoFa().filter(({ sign }) => !this.isJinDaofa(sign));
  }

  override isJinDaofa(sign: number): boolean {
    return neighbours.sg_godCastManager?.isCanWearDaoFa(sign) === false;
  }

  override getJinGuardianIds(): readonly number[] {
    return neighbours.sg_godCastManager?.getGuardianIds() ?? [];
  }

  protected override isNotExistCard(card: Card | null): boolean {
    if (!card) return true;
    const isCandidate = this._candiArr.some(({ OnlyID }) => OnlyID === card.OnlyID);
    const isOwn = !Number(card.playerOnlyID) || `${card.playerOnlyID}` === `${MyLogicData.roleOnlyId}`;
    return !isCandidate || (isOwn && !CardTool.getCard(card.OnlyID));
  }
}
