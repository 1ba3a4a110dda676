import { QuizRecordBox } from '#classes';
import { FullList, FullPanel, place, whole } from '#kit';

const bet = (
  <QuizRecordBox width={678} height={112}>
    <picture skin="row" {...whole} />
    <label name="labRound" {...place(24, 12, 260, 28)} size="second" tone="soft" />
    <label name="labWhom" {...place(24, 40, 380, 34)} size="name" bold />
    <label name="labFoe" {...place(24, 74, 380, 28)} size="second" tone="soft" />
    <label name="labBet" {...place(420, 22, 230, 32)} textAlign="right" />
    <label name="labGain" {...place(420, 56, 230, 34)} size="name" bold textAlign="right" />
  </QuizRecordBox>
);

/** The player's bets. */
export default (
  <FullPanel title="竞猜记录" coins={[]}>
    <FullList var="listRecord" cell={bet} empty="还没有押过谁" />
  </FullPanel>
);
