import type { Common } from '#kit';
import { Button, place, whole } from '#kit';

/** Leads from season to season. */
export const SeasonChooser = ({ width = 470 }: { width?: number }) => (
  <box var="boxSeason" width={width} height={56} mouseThrough>
    <Button var="btnPreSeason" skin="btn-arrow" {...place(width / 2 - 165, 2, 52, 52)} scaleX={-1} />
    <label var="labSeason" {...place(width / 2 - 100, 8, 200, 40)} size="name" bold textAlign="center" />
    <Button var="btnNextSeason" skin="btn-arrow" {...place(width / 2 + 113, 2, 52, 52)} />
  </box>
);

/** The strongest whom somebody has met; `nobody` is the field of what stands there without one. */
export const BestFoe = ({ children, nobody }: { children?: Common['children']; nobody: string }) => (
  <picture skin="card" width={470} height={146}>
    <label {...place(18, 10, 200, 28)} size="second" tone="soft" text="最强对手" />
    <label var={nobody} {...whole} tone="off" textAlign="center" text="还没有交过手" />
    <box var="boxBestFoe" {...whole}>
      <picture var="imgFoePort" {...place(25, 53, 64, 64)} />
      <picture var="imgFoePortBorder" skin="avatar-frame" {...place(18, 46, 78, 78)} />
      <label var="labFoeName" {...place(112, 46, 170, 34)} bold />
      <label var="labFoeLev" {...place(112, 84, 120, 30)} size="second" tone="soft" />
      <label var="labFoeCP" {...place(272, 38, 186, 30)} size="second" textAlign="right" />
      {children}
    </box>
  </picture>
);

const best = [
  ['段位', 'labLev'],
  ['积分', 'labPoints'],
  ['名次', 'labRank'],
] as const;
const others = [
  ['最高段位', 'labTopLev'],
  ['最高积分', 'labTopPoints'],
  ['胜场', 'labWinT'],
  ['胜率', 'labWinRate'],
  ['最长连胜', 'labComboWin'],
  ['最高伤害', 'labTopDmg'],
] as const;

/** What somebody has reached in a season: their emblem, where they stand in large, the rest below. */
export const SeasonFacts = () => (
  <picture skin="card" width={470} height={384}>
    <picture var="imgEmblem" {...place(181, 12, 108, 108)} />
    {best.map(([label, value], i) => [
      <label var={value} {...place(10 + i * 150, 122, 150, 46)} size="head" bold tone="notice" textAlign="center" />,
      <label {...place(10 + i * 150, 170, 150, 30)} size="second" tone="soft" textAlign="center" text={label} />,
    ])}
    <label bgColor="#DEC580" {...place(24, 216, 422, 2)} text="" />
    {others.map(([label, value], i) => [
      <label
        {...place(24 + (i % 2) * 218, 234 + Math.floor(i / 2) * 46, 92, 34)}
        size="second"
        tone="soft"
        text={label}
      />,
      <label var={value} {...place(118 + (i % 2) * 218, 234 + Math.floor(i / 2) * 46, 112, 34)} bold />,
    ])}
  </picture>
);
