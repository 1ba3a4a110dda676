import type { Common, SceneElement } from '#kit';
import { FullPanel, GoalList, GoalRow } from '#kit';
import { VipBanner } from '#scenes/_vipFace';

interface VipRewardsProps {
  title: string;
  /** One of `bannerNames`, and a sentence on it. */
  art: string;
  words: string;
  as: (props: Common) => SceneElement;
  list: string;
  /** What each row shows besides. */
  more?: SceneElement;
}

/** What each VIP level gives, below how far the next one is. */
export const VipRewards = ({ art, as, list, more, title, words }: VipRewardsProps): SceneElement => (
  <FullPanel title={title} coins={[]}>
    <VipBanner art={art}>{[<label width={340} height={56} size="second" tone="soft" wrap text={words} />]}</VipBanner>
    <GoalList var={list} cell={<GoalRow as={as}>{more}</GoalRow>} />
    <picture var="imgTipDown" free skin="arrow-down" centerX={0} bottom={-34} />
  </FullPanel>
);
