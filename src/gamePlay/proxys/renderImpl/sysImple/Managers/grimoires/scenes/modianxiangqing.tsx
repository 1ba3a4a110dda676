import { ThingTip, TipButton, TipWords } from '#kit';

/** A grimoire. */
export default (
  <ThingTip
    facts={['labRole']}
    buttons={[
      <TipButton var="btnOff" kind="neutral" label="卸下" />,
      <TipButton var="btnReset" kind="neutral" label="重置" />,
      <TipButton var="btnUpLevel" label="升级" hint="imgTipUp" />,
    ]}
  >
    {TipWords()}
  </ThingTip>
);
