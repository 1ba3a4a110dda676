/*
 * Lays out a tip that lists a weapon's own effects, one line of text to a cell.
 */
import { WeaponStoreExcluBox } from '#classes';
import { Section, Tip } from '#kit';

/**
 * As wide as the list, so one cell fills a row.
 */
const line = (
  <WeaponStoreExcluBox width={508} height={34} ground="ink">
    <label name="labDesc" x={0} y={0} width={508} height={34} />
  </WeaponStoreExcluBox>
);

/** What only one weapon can do. */
export default (
  <Tip>
    <Section pad={[32, 36, 4, 36]}>
      <label tone="gilt" bold text="专属效果" />
      <list var="listAttr" cell={line} gapY={4} width={508} height={34} />
    </Section>
  </Tip>
);
