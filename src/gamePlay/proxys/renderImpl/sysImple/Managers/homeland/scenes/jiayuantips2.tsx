import { Section, Tip } from '#kit';
import { BuildingHead, line } from './_tip';

/** Tells how long a building takes for something. */
export default (
  <Tip>
    <BuildingHead />
    <Section var="infoBox" pad={[4, 36, 8, 36]}>
      <list var="cardList" cell={line} width={508} height={34} gapY={4} />
    </Section>
    <Section var="timeBox" pad={[8, 36, 8, 36]}>
      <label var="titleBox" size="second" tone="soft" text="时间" />
      <list var="timeList" cell={line} width={508} height={34} gapY={4} />
    </Section>
  </Tip>
);
