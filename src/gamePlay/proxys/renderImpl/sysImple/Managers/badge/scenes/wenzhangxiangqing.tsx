/*
 * Lays out the tip of a badge: a ThingTip with four buttons and a section that lists the stages of
 * its suit.
 */
import { SuitLineCell } from '#classes';
import { Divider, Section, ThingTip, TipButton } from '#kit';

/**
 * SuitLineCell finds both parts by name, and desc has to be richText because its innerHTML is set.
 */
const stage = (
  <SuitLineCell width={508} height={62} ground="ink">
    <label name="pieces" x={0} y={0} width={120} height={30} size="second" bold />
    <richText name="desc" x={124} y={0} width={384} height={58} wrap />
  </SuitLineCell>
);

/** A badge. */
export default (
  <ThingTip
    buttons={[
      <TipButton var="btnOff" kind="neutral" label="卸下" width={116} />,
      <TipButton var="btnAwk" kind="gold" label="觉醒" width={116} hint="imgTipAwk" />,
      <TipButton var="btnUpLevel" kind="mist" label="升级" width={116} />,
      <TipButton var="btnChange" label="更换" width={116} />,
    ]}
  >
    <Section var="boxSuit" pad={[4, 36, 10, 36]}>
      <Divider />
      <list var="listSuit" cell={stage} width={508} height={62} gapY={4} />
    </Section>
  </ThingTip>
);
