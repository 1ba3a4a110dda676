import { HWrapBox, SuitLineCell } from '#classes';
import { Button, Divider, lineCell, RedDot, Section, Tip, TipHead } from '#kit';

const stage = (
  <SuitLineCell width={508} height={62}>
    <label name="pieces" x={0} y={0} width={120} height={30} size="second" bold />
    <richText name="desc" x={124} y={0} width={384} height={58} wrap />
  </SuitLineCell>
);
const act = { small: true, width: 116 } as const;

/** A badge. */
export default (
  <Tip>
    <TipHead>
      <label var="labType" size="second" />
      <label var="labCp" size="second" tone="notice" bold />
    </TipHead>
    <Section var="boxAttr" pad={[4, 36, 10, 36]}>
      <list
        var="listAttr"
        cell={lineCell({ width: 250, name: 110, ground: 'ink' })}
        width={508}
        height={32}
        columns={2}
        gapY={4}
      />
    </Section>
    <Section var="boxSuit" pad={[4, 36, 10, 36]}>
      <Divider />
      <list var="listSuit" cell={stage} width={508} height={62} gapY={4} />
    </Section>
    <Section var="boxOper" pad={[16, 36, 4, 36]}>
      <HWrapBox var="boxButtons" width={508} height={72} spaceX={14} spaceY={12}>
        <Button var="btnOff" kind="neutral" label="卸下" {...act} />
        <Button var="btnAwk" kind="gold" label="觉醒" {...act}>
          <RedDot var="imgTipAwk" />
        </Button>
        <Button var="btnUpLevel" kind="mist" label="升级" {...act} />
        <Button var="btnChange" label="更换" {...act} />
      </HWrapBox>
    </Section>
  </Tip>
);
