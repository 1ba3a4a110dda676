import type { SceneElement } from '#kit';
import { Banner, FullPanel, GoalList } from '#kit';

interface TiersProps {
  title: string;
  /** One of `bannerNames`, and a sentence on it. */
  art: string;
  words: string;
  /** What was paid. */
  paid: { label: string; var: string };
  /** Field that tells when it ends. */
  rest?: string;
  cell: SceneElement;
}

/** Rewards for what was paid, tier by tier. */
export const Tiers = ({ art, cell, paid, rest, title, words }: TiersProps): SceneElement => (
  <FullPanel title={title} coins={[]}>
    <Banner art={art}>
      <label x={28} y={22} width={340} height={60} size="second" bold outline="dark" wrap text={words} />
      <label x={28} y={rest ? 88 : 110} width={110} height={44} size="second" tone="soft" text={paid.label} />
      <label var={paid.var} x={136} y={rest ? 82 : 104} width={230} height={52} size="head" bold tone="notice" />
      {rest && (
        <picture skin="pill" x={26} y={142} width={250} height={44}>
          <picture skin="icon/hourglass_3.png" x={10} y={6} width={32} height={32} />
          <label x={50} centerY={0} width={50} height={28} size="note" tone="soft" text="剩余" />
          <label var={rest} x={98} centerY={0} width={146} height={30} bold />
        </picture>
      )}
    </Banner>
    <GoalList var="listTask" gapY={6} cell={cell} />
  </FullPanel>
);
