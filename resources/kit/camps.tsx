import { CardGrid, FitsList, TabNav } from '#classes';
import { Button, TitlePlate } from './basics';
import type { TabBarProps } from './controls';
import type { SceneElement } from './element';
import { FullList, ItemBox } from './lists';
import { fitting } from './popups';

const camps = ['camp-0', 'camp-1', 'camp-2', 'camp-3', 'camp-4', 'camp-5', 'camp-6'] as const;
const chosen = (
  <picture name="selectBox" skin="cell-selected" left={-4} right={-4} top={-4} bottom={-4} visible={false} />
);
const dots = { red: 'red-dot', quiet: 'quiet-dot' } as const;

interface CampTabsProps extends Omit<TabBarProps, 'children'> {
  /** Without the tab for all. */
  campsOnly?: boolean;
  /** Its dots say only that there is something to do. */
  quiet?: boolean;
}

/** Chooses heroes of a camp, or first of all, what belongs to any. */
export const CampTabs = ({ campsOnly, quiet, ...props }: CampTabsProps): SceneElement => {
  const dot = <picture free name="tip" skin={dots[quiet ? 'quiet' : 'red']} right={-6} top={-6} visible={false} />;
  return (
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
};

const hero = (
  <CardGrid width={126} height={158}>
    <ItemBox name="ctn" side={126} />
    <picture name="selectBox" skin="cell-selected" x={-8} y={-8} width={142} height={142} visible={false} />
    <label name="labName" left={-4} right={-4} bottom={0} height={28} size="second" textAlign="center" />
  </CardGrid>
);

interface HeroPickerProps {
  /** Fields of the camps and of the list. */
  tabs: string;
  list: string;
  /** What choosing means. */
  note: string;
  /** 126 wide. */
  cell?: SceneElement;
}

/** A dialog that chooses one hero: `btnCancel`, `btnSure`. */
export const HeroPicker = ({ cell = hero, list, note, tabs }: HeroPickerProps): SceneElement =>
  fitting(
    <box width={740} height={890}>
      <FitsList />
      <picture skin="dialog" left={0} right={0} top={12} bottom={0} />
      <TitlePlate centerX={0} top={0} text="选择英雄" />
      <CampTabs var={tabs} x={52} y={104} width={636} />
      <FullList
        var={list}
        x={76}
        top={196}
        width={588}
        bottom={206}
        columns={4}
        gapX={28}
        gapY={14}
        selectEnabled
        cell={cell}
        empty="这一阵营里没有能选的英雄"
        ink="tea"
      />
      <label x={76} bottom={156} width={588} height={30} tone="soft" textAlign="center" text={note} />
      <picture var="imgTipNext" skin="arrow-down" x={352} bottom={190} visible={false} />
      <Button var="btnCancel" kind="neutral" x={126} bottom={66} label="取消" />
      <Button var="btnSure" x={394} bottom={66} label="选定" />
    </box>,
  );
