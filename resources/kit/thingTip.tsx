import { Button, Divider } from './basics';
import type { Common } from './controls';
import type { SceneElement } from './element';
import { Grid } from './layout';
import { Section, Tip, TipHead } from './popups';
import { lineCell } from './worn';

interface ThingTipProps {
  /** Fields of further lines in the head. */
  facts?: readonly string[];
  /** What else it tells, as `<Section>`s. */
  children?: Common['children'];
  /** `<TipButton>`s: hidden ones leave no gap. */
  buttons: Common['children'];
}

/** Explains a thing that heroes wear: what it is worth, its attributes, and what can be done with it. */
export const ThingTip = ({ facts = [], children, buttons }: ThingTipProps): SceneElement => (
  <Tip>
    <TipHead top={facts.length ? 14 : 32}>
      {['labType', ...facts].map((name) => (
        <label var={name} size="second" />
      ))}
      <label var="labCp" size="second" tone="notice" bold />
    </TipHead>
    <Section var="boxAttr" pad={[4, 36, 10, 36]}>
      <TipLines var="listAttr" />
    </Section>
    <SwapSection />
    {children}
    <Section var="boxOper" pad={[16, 36, 4, 36]}>
      <Grid live centred var="boxButtons" width={508} height={72} gapX={14} gapY={12}>
        {buttons}
      </Grid>
    </Section>
  </Tip>
);

/** What would change for a hero: shown where it could be worn. */
export const SwapSection = (): SceneElement => (
  <Section var="boxSwap" pad={[0, 36, 10, 36]} visible={false}>
    <Divider />
    <label var="labSwap" size="second" tone="gilt" />
    <TipLines var="listSwap" />
  </Section>
);

/** Attributes in two columns: its list takes `linesOf`. */
export const TipLines = (props: { var: string }): SceneElement => (
  <list
    cell={lineCell({ width: 250, name: 110, ground: 'ink' })}
    width={508}
    height={32}
    columns={2}
    gapY={4}
    {...props}
  />
);

/** A skill, below a line, and words about the thing. */
export const TipWords = (): readonly SceneElement[] => [
  <Section var="boxSkill" pad={[4, 36, 10, 36]}>
    <Divider />
    <richText var="labSkill" wrap height={62} />
  </Section>,
  <Section var="boxDesc" pad={[6, 36, 10, 36]}>
    <richText var="labDesc" wrap height={62} />
  </Section>,
];

export const TipButton = (props: Parameters<typeof Button>[0]): SceneElement => <Button small width={160} {...props} />;
