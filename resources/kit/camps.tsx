import { TabNav } from '#classes';
import type { TabBarProps } from './controls';
import type { SceneElement } from './element';

const camps = ['camp-0', 'camp-1', 'camp-2', 'camp-3', 'camp-4', 'camp-5', 'camp-6'] as const;
const chosen = (
  <picture name="selectBox" skin="cell-selected" left={-4} right={-4} top={-4} bottom={-4} visible={false} />
);
const dot = <picture free name="tip" skin="red-dot" right={-6} top={-6} visible={false} />;

interface CampTabsProps extends Omit<TabBarProps, 'children'> {
  /** Without the tab for all. */
  campsOnly?: boolean;
}

/** Chooses heroes of a camp, or first of all, what belongs to any. */
export const CampTabs = ({ campsOnly, ...props }: CampTabsProps): SceneElement => (
  <TabNav flow="row" justify="between" selectedIndex={0} {...props}>
    {!campsOnly && (
      <button name="item0" skin="btn-round" width={72} height={72}>
        <label text="全" size="name" ground="ink" centerX={0} centerY={0} />
        {chosen}
        {dot}
      </button>
    )}
    {camps.map((camp, i) => (
      <button name={`item${campsOnly ? i : i + 1}`} skin={camp} width={72} height={72}>
        {chosen}
        {dot}
      </button>
    ))}
  </TabNav>
);
