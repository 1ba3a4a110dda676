import { PetConstellationAttrLibBox } from '#classes';
import { place, Section, Tip, whole } from '#kit';

const line = (
  <box width={460} height={32}>
    <label name="labText" {...whole} ground="ink" />
  </box>
);
const pool = (
  <PetConstellationAttrLibBox width={508} height={120} ground="ink">
    <label name="labStar" {...place(0, 0, 70, 36)} bold tone="gilt" />
    <label name="labAttrIndex" {...place(76, 0, 120, 36)} tone="soft" />
    <label name="labRefine" {...place(380, 0, 128, 36)} tone="gain" textAlign="right" text="可以洗练" />
    <label name="labNotRefine" {...place(380, 0, 128, 36)} tone="off" textAlign="right" text="不能洗练" />
    <list name="listAttr" cell={line} {...place(24, 40, 460, 68)} columns={1} gapY={2} />
  </PetConstellationAttrLibBox>
);

/** Which attributes a constellation can bring. */
export default (
  <Tip>
    <Section var="boxTitle" pad={[28, 36, 4, 36]}>
      <label height={40} size="head" bold text="可能出现的属性" />
    </Section>
    <Section var="boxAttrs" pad={[4, 36, 8, 36]}>
      <list var="listAttr" cell={pool} width={508} height={120} gapY={8} />
    </Section>
  </Tip>
);
