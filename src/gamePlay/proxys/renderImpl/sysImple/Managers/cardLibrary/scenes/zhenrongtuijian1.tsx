/*
 * Lays out a tip with two alternative bodies under one title: a scrolling list of heroes with job
 * and label, and a single block of written advice. Both bodies are sections with their own var, so
 * code can show or hide them as a whole.
 */
import { NewCardRecommTip3Box, NewCardRecommTipBox } from '#classes';
import { ItemBox, Section, Tip } from '#kit';

const hero = (
  <NewCardRecommTipBox ground="ink" width={508} height={120}>
    <ItemBox name="ctn" side={108} />
    <label name="labName" x={126} y={4} width={380} height={34} size="name" bold />
    <label name="labJob" x={126} y={42} width={380} height={28} size="second" tone="soft" />
    <label name="labLabel" x={126} y={74} width={380} height={30} tone="gain" />
  </NewCardRecommTipBox>
);

const advice = (
  <NewCardRecommTip3Box ground="ink" width={508} height={260}>
    <label name="labName" x={0} y={0} width={508} height={40} size="head" bold />
    <richText name="htmlDesc" x={0} y={52} width={508} height={200} wrap />
  </NewCardRecommTip3Box>
);

/**
 * Four heroes take 4 * 120 + 3 * 10 = 510 of the 600; a fifth ends at 640 and makes the list
 * scroll.
 */
export default (
  <Tip>
    <Section height={84}>
      <label height={64} size="title" brush textAlign="center" text="推荐英雄" />
    </Section>
    <Section var="boxList">
      <list var="List" cell={hero} width={508} height={600} gapY={10} scroll="vertical" />
    </Section>
    <Section var="boxList3">
      <list var="List3" cell={advice} width={508} height={270} />
    </Section>
  </Tip>
);
