import { Button, Progress, Row, Section, Tip, TipHead } from '#kit';

/** A piece of a hero. */
export default (
  <Tip>
    <TipHead>
      <label var="labType" size="second" />
      <Progress var="proPieces" text="labPieces" width={250} />
    </TipHead>
    <Section var="boxDesc" pad={[4, 36, 14, 36]}>
      <richText var="labDesc" wrap height={62} />
    </Section>
    <Section var="boxWays" pad={[8, 36]} align="center">
      <Row live gap={24}>
        <Button var="btnCard" kind="mist" small label="英雄详情" />
        <Button var="btnGet" kind="mist" small label="获取途径" />
      </Row>
    </Section>
    <Section var="boxOper" pad={[14, 36, 4, 36]}>
      <box width={508} height={80}>
        <Button var="btnMelt" kind="neutral" label="分解" centerX={-125} y={0} />
        <Button var="btnComp" label="合成" centerX={125} y={0} />
      </box>
    </Section>
  </Tip>
);
