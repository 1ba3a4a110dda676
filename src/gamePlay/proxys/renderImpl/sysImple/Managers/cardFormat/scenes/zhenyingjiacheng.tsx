/*
 * Lays out a tip: a heading, a row of step labels and a scrolling list whose cells have an icon
 * box, a name and three step columns. The step labels and the columns in a cell are placed by the
 * same formula, so that they line up. Apart from the heading no words are set here; the named
 * nodes wait to be filled.
 */
import { CampFmtCell, ViewSwitcher } from '#classes';
import { place, Section, Tip, whole } from '#kit';
import type { Skin } from '#skins';

const STEPS = [0, 1, 2] as const;
/** From one step to the next. */
const STEP = 134;
/**
 * With steps of 134 the columns begin at 110, 244 and 378. Each is 6 narrower than a step, so the
 * last one ends at 506, inside the cell's 508.
 */
const FIRST = 110;

const step = (i: number) => (
  <box name={`step${i}`} {...place(FIRST + i * STEP, 4, STEP - 6, 76)}>
    <label name="lit" bgColor="#1C6B57" {...whole} text="" />
    <label name="words" left={4} right={4} top={6} bottom={6} size="second" textAlign="center" wrap />
  </box>
);

const camp = (
  <CampFmtCell width={508} height={88} ground="ink">
    <box name="boxCamp" {...place(0, 20, 44, 44)}>
      <ViewSwitcher />
      {[0, 1, 2, 3, 4, 5, 6].map((i) => (
        <picture name={`${i}`} skin={`camp-${i}` as Skin} width={44} height={44} />
      ))}
    </box>
    <label name="labName" {...place(50, 26, 56, 32)} bold />
    {STEPS.map(step)}
    <label name="line" left={0} right={0} y={86} height={2} bgColor="#DEC580" alpha={0.4} />
  </CampFmtCell>
);

/** What each camp lends a line-up, by how many of it stand there. */
export default (
  <Tip>
    <Section pad={[26, 36, 4, 36]}>
      <label size="head" brush textAlign="center" text="阵营加成" />
    </Section>
    <Section>
      <box height={34}>
        {STEPS.map((i) => (
          <label
            var={`labStep${i}`}
            {...place(FIRST + i * STEP, 0, STEP - 6, 34)}
            bold
            tone="notice"
            textAlign="center"
          />
        ))}
      </box>
      <list var="listCamp" scroll="vertical" cell={camp} gapY={4} height={640} />
    </Section>
  </Tip>
);
