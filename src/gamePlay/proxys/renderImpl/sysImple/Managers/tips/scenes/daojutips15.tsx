import { Button, Row, Section, Tip, TipHead } from '#kit';
import optionCell from './_optionCell';

/** A box of which the player chooses what comes out. */
export default (
  <Tip>
    <TipHead>
      <label var="labType" size="second" />
    </TipHead>
    <Section var="boxDesc" pad={[4, 36, 10, 36]}>
      <richText var="labDesc" wrap height={62} />
    </Section>
    <Section pad={[4, 36]}>
      <label size="second" tone="gilt" text="可任选其一" />
      <list var="listOption" cell={optionCell} columns={4} height={134} scroll="vertical" gapY={12} />
      <picture var="imgMore" free skin="arrow-down" right={10} bottom={6} width={28} height={28} />
    </Section>
    <Section var="boxGetWay" pad={[10, 36, 0, 36]} align="center">
      <Button var="btnGetWay" kind="mist" small label="获取途径" />
    </Section>
    <Section var="boxOper" pad={[14, 36, 4, 36]} align="center">
      <Row live gap={30}>
        <Button var="btnVault" kind="neutral" label="存入储物袋" />
        <Button var="btnDone" label="挑选" />
      </Row>
    </Section>
  </Tip>
);
