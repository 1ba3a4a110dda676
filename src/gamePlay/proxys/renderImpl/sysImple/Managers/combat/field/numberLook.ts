import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { DmgType } from '../DmgType';

export interface Look {
  readonly font: string;
  readonly text: string;
  /** It comes down like a stamp. */
  readonly isCritical: boolean;
}

/** Sizes of a scratch, and of what takes so much of a life or more. */
const SCRATCH = 0.8;
const HEAVY = 1.3;
const MUCH = 0.4;
/** Critical ones are a little larger than others of their weight. */
const CRITICAL = 1.1;

/** How large it is drawn: by its share of the fighter's whole life. Words alone are as large as ever. */
export function numberSize({ isCritical }: Pick<Look, 'isCritical'>, change: number, life: number): number {
  if (!change || !(life > 0)) return 1;
  const weight = Math.sqrt(Math.min(1, Math.abs(change) / life / MUCH));
  return (SCRATCH + (HEAVY - SCRATCH) * weight) * (isCritical ? CRITICAL : 1);
}

/** Font and words of a change of life; null when there is nothing to show. */
export function numberLook(type: number, change: number, fromRising: boolean): Look | null {
  const heals = change > 0;
  const value = groupDigits(change);
  const look = (font: string, text: string, isCritical = false): Look => ({ font, text, isCritical });
  const words = (font: string, id: number, isCritical = false): Look =>
    look(font, StrTools.getLocalText(id, [value]), isCritical);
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
