import { ThingTip, TipButton, TipWords } from '#kit';

/** A fairy artifact. */
export default (
  <ThingTip
    facts={['labLevel']}
    buttons={[
      <TipButton var="btnMelt" kind="neutral" label="分解" width={116} />,
      <TipButton var="btnRecast" kind="neutral" label="重铸" width={116} />,
      <TipButton var="btnUp" kind="gold" label="进阶" width={116} />,
      <TipButton var="btnLevel" label="强化" width={116} />,
    ]}
  >
    {TipWords()}
  </ThingTip>
);
