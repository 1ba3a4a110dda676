import { KRTopPlayerCell, KRTopRow } from '#classes';
import { Button, FullList, place, RankedRow, RankingPanel } from '#kit';

/** The six best of a season. */
export default (
  <RankingPanel title="群英" as={KRTopPlayerCell}>
    <box height={64} mouseThrough>
      <Button var="btnPreSeason" skin="btn-arrow" {...place(170, 6, 52, 52)} scaleX={-1} />
      <label var="labSeason" {...place(239, 12, 200, 40)} size="name" bold textAlign="center" />
      <Button var="btnNextSeason" skin="btn-arrow" {...place(456, 6, 52, 52)} />
    </box>
    <FullList var="listTop" cell={<RankedRow as={KRTopRow} />} empty="这一季还没有人登顶" />
  </RankingPanel>
);
