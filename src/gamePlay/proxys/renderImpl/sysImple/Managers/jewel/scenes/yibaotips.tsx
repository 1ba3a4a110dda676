import { ThingTip, TipButton, TipWords } from '#kit';

/** An exotic treasure. */
export default (
  <ThingTip
    facts={['labLevel']}
    buttons={[
      <TipButton var="btnRedo" kind="neutral" label="重置" />,
      <TipButton var="btnResolve" kind="neutral" label="分解" />,
      <TipButton var="btnGrade" label="升阶" />,
      <TipButton var="btnRaise" label="强化" />,
    ]}
  >
    {TipWords()}
  </ThingTip>
);
