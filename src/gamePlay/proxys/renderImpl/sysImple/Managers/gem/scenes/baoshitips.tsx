import { ThingTip, TipButton, TipWords } from '#kit';

/** A gem. */
export default (
  <ThingTip
    buttons={[
      <TipButton var="btnOff" kind="neutral" label="卸下" />,
      <TipButton var="btnMelt" kind="neutral" label="分解" />,
      <TipButton var="btnRoll" kind="mist" label="重铸" />,
      <TipButton var="btnGrow" kind="gold" label="神炼" dot="imgTipGrow" />,
      <TipButton var="btnChange" label="更换" dot="imgTipChange" />,
      <TipButton var="btnCom" label="合成" />,
      <TipButton var="btnAct" label="取出" />,
    ]}
  >
    {TipWords()}
  </ThingTip>
);
