import { FRiftFellowStateCell } from '#classes';
import { HeroLife, place } from '#kit';
import { PotionSheet } from './_potion';

/** Heals a hero of the crawl. */
export default (
  <PotionSheet title="疗伤" use="服用">
    <label {...place(60, 284, 570, 30)} size="second" tone="soft" text="给谁服用" />
    <list
      var="listTroops"
      cell={<HeroLife as={FRiftFellowStateCell} mouseEnabled />}
      columns={6}
      rows={1}
      gapX={2}
      selectEnabled
      {...place(52, 328, 586, 122)}
    />
  </PotionSheet>
);
