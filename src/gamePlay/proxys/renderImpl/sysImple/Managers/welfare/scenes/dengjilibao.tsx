import { LevGiftCell } from '#classes';
import { Banner, GoalList, GoalRow, Page } from '#kit';

const gift = (
  <GoalRow as={LevGiftCell}>
    <label name="num" right={24} y={22} width={150} height={28} size="second" tone="soft" textAlign="center" />
  </GoalRow>
);

/** Gifts for the player's levels. */
export default (
  <Page gap={14}>
    <Banner art="stars" title="升级有礼" words="每上一级台阶，拐角都有份礼。" />
    <GoalList var="listRwd" cell={gift} />
  </Page>
);
