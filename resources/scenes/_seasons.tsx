import type { Common } from '#kit';
import { Button, Card, Fact, place, whole } from '#kit';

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

/** What somebody has reached in a season. */
export const SeasonFacts = () => (
  <Card>
    <Fact label="段位" value="labLev" />
    <Fact label="积分" value="labPoints" />
    <Fact label="名次" value="labRank" />
    <Fact label="最高段位" value="labTopLev" />
    <Fact label="最高积分" value="labTopPoints" />
    <Fact label="胜场" value="labWinT" />
    <Fact label="胜率" value="labWinRate" />
    <Fact label="最长连胜" value="labComboWin" />
    <Fact label="最高伤害" value="labTopDmg" />
  </Card>
);
