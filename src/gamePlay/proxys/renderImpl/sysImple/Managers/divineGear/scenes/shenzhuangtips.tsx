import { ThingTip, TipButton, TipWords } from '#kit';

/** A piece of divine gear. */
export default (
  <ThingTip
    facts={['labLevel']}
    buttons={[
      <TipButton var="btnRoll" kind="neutral" label="重铸" />,
      <TipButton var="btnRise" kind="neutral" label="突破" />,
      <TipButton var="btnIntens" label="强化" />,
    ]}
  >
    {TipWords()}
  </ThingTip>
);
