import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { DmgType } from '../DmgType';

export interface Look {
  readonly font: string;
  readonly text: string;
  readonly isBig: boolean;
}

/** Font and words of a change of life; null when there is nothing to show. */
export function numberLook(type: number, change: number, fromRising: boolean): Look | null {
  const heals = change > 0;
  const value = groupDigits(change);
  const look = (font: string, text: string, isBig = false): Look => ({ font, text, isBig });
  const words = (font: string, id: number, isBig = false): Look =>
    look(font, StrTools.getLocalText(id, [value]), isBig);
  const { CRIT, CRIT_HEAL, RELIVE, KEEP_ALIVE } = DmgType;
  switch (type) {
    case DmgType.NORMAL:
    case DmgType.LEECH:
      if (!change) return null;
      if (heals) return look(fromRising ? 'num_zhiliao2' : 'num_zhiliao', `+${value}`);
      return look(fromRising ? 'num_shanghai1' : 'num_shanghai', value);
    case DmgType.BLOCK:
      return words('num_gedang', 826 /* 格挡 */);
    case DmgType.ABSORB:
      return words('num_gedang', 62816003 /* 吸收 */);
    case DmgType.DICE_GOOD:
      return words('num_shane', 1763 /* 善念 */);
    case DmgType.DODGE:
      return words('num_shanbi', 810 /* 闪避 */);
    case CRIT:
      return change ? words(fromRising ? 'num_baoji1' : 'num_baoji', 1766 /* 暴击&0& */, true) : null;
    case CRIT_HEAL:
      return heals ? words(fromRising ? 'num_zhiliao3' : 'num_zhiliao1', 1767 /* +&0& */, true) : null;
    case DmgType.BUFF:
    case DmgType.REFLECT:
      return change ? look(heals ? 'num_zhiliao' : 'num_zhongdu', heals ? `+${value}` : value) : null;
    case RELIVE:
    case KEEP_ALIVE:
      return words('num_zhiliao', type === RELIVE ? 1768 /* 重生+&0& */ : 1769 /* 不屈+&0& */);
    case DmgType.ELE:
      return words('num_yuansu', 1770 /* 含五行&0& */);
    default:
      return null;
  }
}
