import { Divider, Section, ThingTip, TipButton } from '#kit';

/** A charm. */
export default (
  <ThingTip
    buttons={[
      <TipButton var="btnGet" label="收下" width={160} />,
      <TipButton var="btnTakeOff" kind="neutral" label="卸下" width={160} />,
      <TipButton var="btnChange" kind="mist" label="更换" width={160} />,
      <TipButton var="btnDevour" label="吞噬" width={160} />,
      <TipButton var="btnUp" kind="gold" label="进阶" width={160} />,
    ]}
  >
    <Section var="boxDesc" pad={[4, 36, 10, 36]}>
      <Divider />
      <richText var="htmlDesc" width={508} height={60} wrap />
    </Section>
  </ThingTip>
);
