import { Divider, Section, ThingTip, TipButton } from '#kit';

/** An antique. */
export default (
  <ThingTip
    buttons={[
      <TipButton var="btnOff" kind="neutral" label="收起" />,
      <TipButton var="btnRedo" kind="neutral" label="分解" />,
      <TipButton var="btnBack" kind="neutral" label="重置" />,
      <TipButton var="btnRoll" kind="mist" label="重洗" />,
      <TipButton var="btnInten" kind="gold" label="强化" />,
      <TipButton var="btnSet" label="放上" />,
    ]}
  >
    <Section var="boxSuit" pad={[4, 36, 10, 36]}>
      <Divider />
      <label var="labSuitName" height={30} tone="gilt" bold />
      <richText var="labSuit" wrap height={84} />
    </Section>
    <Section var="boxDesc" pad={[6, 36, 10, 36]}>
      <richText var="labDesc" wrap height={56} />
    </Section>
  </ThingTip>
);
