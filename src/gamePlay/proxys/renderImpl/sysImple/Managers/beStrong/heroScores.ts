import type { Card } from '#game';
import { CardStarTpl, CardTool, GamePlayTpl, ItemTpl, neighboursOf } from '#game';

/** Areas in which a hero grows. `All` is the sum. */
export const BeStrongType = {
  All: 0,
  Level: 1,
  Rank: 2,
  Star: 3,
  Equip: 4,
  Gem: 5,
  Relic: 6,
  Fate: 7,
  Clan: 8,
  Rune: 9,
} as const;

/** Features tell how far their share of a hero has come, as soon as there are such. */
interface Growth {
  /** Levels of what the hero, or the player, has of it. */
  getLevels?(onlyId: number): number;
}
const growth = neighboursOf<{
  readonly cardGem?: Growth;
  readonly relicManager?: Growth;
  readonly clanSkillManager?: Growth;
}>();

const GEAR_SLOTS = [0, 1, 2, 3];
const PER_RANK = 200;
const PER_QUALITY = 30;
const LEVEL = 698; // 变强评分：英雄每级的分数
const STAR = 699; // 变强评分：每星与每个升星任务的分数（在说明里）
const GEM = 700; // 变强评分：宝石每级的分数
const RELIC = 701; // 变强评分：法器每级的分数
const CLAN = 702; // 变强评分：宗门技能每级的分数
const RUNE = 703; // 变强评分：符文每级的分数
const FATE = 704; // 变强评分：运势每级的分数
/** Star tasks of earlier forms count from here on. */
const FIRST_TASKS = 11;

export function getStarScore(card: Card): number {
  const [perStar, perTask] = GamePlayTpl.queryDescByID(STAR).split('_').map(Number);
  const done = card.Task.toString(2).replaceAll('0', '').length;
  const before = Array.from({ length: Math.max(0, card.Star - FIRST_TASKS) }, (_, i) => FIRST_TASKS + i).map(
    (star) => CardStarTpl.queryByID(card.CardID - card.Star + star)?.task.length ?? 0,
  );
  return card.Star * perStar + (done + before.reduce((sum, tasks) => sum + tasks, 0)) * perTask;
}

export function scoreOf(card: Card, area: number): number {
  const worth = (row: number, levels = 0): number => GamePlayTpl.queryValueByID(row) * levels;
  const { OnlyID: id } = card;
  switch (area) {
    case BeStrongType.All:
      return [1, 2, 3, 4, 5, 6, 7, 8, 9].reduce((sum, each) => sum + scoreOf(card, each), 0);
    case BeStrongType.Level:
      return worth(LEVEL, card.Level);
    case BeStrongType.Rank:
      return PER_RANK * card.Insqua;
    case BeStrongType.Star:
      return getStarScore(card);
    case BeStrongType.Equip:
      return (
        PER_QUALITY *
        GEAR_SLOTS.reduce(
          (sum, slot) => sum + (ItemTpl.queryByID(CardTool.getEquip(id, slot)?.dwBaseId ?? 0)?.quality ?? 0),
          0,
        )
      );
    case BeStrongType.Gem:
      return worth(GEM, growth.cardGem?.getLevels?.(id));
    case BeStrongType.Relic:
      return worth(RELIC, growth.relicManager?.getLevels?.(id));
    case BeStrongType.Fate:
      return worth(
        FATE,
        card.Fates.reduce((sum, { level }) => sum + level, 0),
      );
    case BeStrongType.Clan:
      return worth(CLAN, growth.clanSkillManager?.getLevels?.(id));
    case BeStrongType.Rune:
      return worth(
        RUNE,
        card.rune.filter(({ baseid }) => baseid).reduce((sum, { data }) => sum + 1 + data.lev, 0),
      );
    default:
      return 0;
  }
}
