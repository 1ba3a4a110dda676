import type { Role } from '#server/game/Role';
import {
  GOLD,
  HERO_EXPERIENCE,
  JADE,
  PLAIN_TICKET,
  RARE_TICKET,
  TICKET,
} from '#src/gamePlay/proxys/logicImpl/types/coins';

const ALL = Number.POSITIVE_INFINITY;

/** What heroes need for their own levels, ranks and stars: so much of it is for nothing else. */
const reserves: readonly (readonly [item: number, count: number])[] = [
  [GOLD, 200_000],
  [HERO_EXPERIENCE, 1_500_000],
  [701011, 15_000], // 阅历
  [JADE, ALL],
  [206006, ALL], // 进境丹
  [206070, ALL], // 星砂
  [206071, ALL], // 凝星髓
  [206072, ALL], // 飞升雷符
  [206058, 80], // 精魄, of each camp
  [206059, 80],
  [206060, 80],
  [206061, 80],
  [206062, 80],
  [PLAIN_TICKET, ALL],
  [TICKET, ALL],
  [RARE_TICKET, ALL],
  [209001, ALL], // 疾巡符
];

/** Keeps the reserves out of reach while something else is paid. */
export class Savings {
  constructor(private readonly _role: Role) {}

  during(deed: () => void): void {
    const { belongings } = this._role;
    const saved = reserves.map(([item, count]) => [item, Math.min(count, belongings.count(item))] as const);
    for (const [item, count] of saved) if (count) belongings.change(item, -count, true);
    try {
      deed();
    } finally {
      for (const [item, count] of saved) if (count) belongings.change(item, count, true);
    }
  }
}
