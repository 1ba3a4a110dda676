import { SupremeBatGroupBox } from '#classes';
import { bracketOfEight, FullPanel, SubTabs, whole } from '#kit';

/** The last eight of each camp. */
export default (
  <FullPanel title="对阵图" coins={[]}>
    <SubTabs var="tabBelong" selectedIndex={-1} items={['仙', '人', '妖', '魔', '神']} />
    <box grow mouseThrough>
      <box var="boxGroup" {...whole} mouseThrough>
        {bracketOfEight({ as: SupremeBatGroupBox, player: 'imgPlayer' })}
      </box>
    </box>
  </FullPanel>
);
