import { HWrapBox } from '#classes';
import { Button, Divider, lineCell, Section, Tip, TipHead } from '#kit';

const act = { small: true, width: 160 } as const;

/** An exotic treasure. */
export default (
  <Tip>
    <TipHead>
      <label var="labType" size="second" />
      <label var="labLevel" size="second" />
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
    <Section var="boxSkill" pad={[4, 36, 10, 36]}>
      <Divider />
      <richText var="labSkill" wrap height={62} />
    </Section>
    <Section var="boxDesc" pad={[6, 36, 10, 36]}>
      <richText var="labDesc" wrap height={62} />
    </Section>
    <Section var="boxOper" pad={[16, 36, 4, 36]}>
      <HWrapBox var="boxButtons" width={508} height={72} spaceX={14} spaceY={12}>
        <Button var="btnRedo" kind="neutral" label="重置" {...act} />
        <Button var="btnResolve" kind="neutral" label="分解" {...act} />
        <Button var="btnGrade" label="升阶" {...act} />
        <Button var="btnRaise" label="强化" {...act} />
      </HWrapBox>
    </Section>
  </Tip>
);
