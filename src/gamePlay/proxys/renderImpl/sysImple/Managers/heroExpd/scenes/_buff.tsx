/*
 * Draws the card of a talisman in two sizes from one layout, with positions worked out from the
 * width, the height and the icon size. Frame, target and texts are laid out here under names, for
 * HExpdBuffCell to find.
 */
import { EditorImg, HExpdBuffCell, ViewSwitcher } from '#classes';
import { Button, place, whole } from '#kit';

/**
 * The position is the target number that _bonusFor in MarchStages compares, so the order must
 * stay: 0 and 11 for everybody, 1 to 4 for jobs, 5 to 10 for camps.
 */
const targets = ['全队', '护卫', '武修', '术修', '灵医', '仙族', '人族', '妖族', '雷部', '魔族', '神族', '全队'];
/**
 * Named from 1, unlike the targets, which are named from 0.
 */
const frames = ['cell-green', 'cell-blue', 'cell-purple'] as const;

/** A talisman: what it does, and for whom. A wide one is to be chosen. */
export const BuffCard = ({ width = 186, height = 380 }: { width?: number; height?: number }) => {
  // The default width of 186 stays narrow; the 232 used for choosing is wide.
  const isWide = width > 200;
  const icon = isWide ? 132 : 112;
  // The icon begins at 18, so the words start 8 below it: at 138 on a narrow card, at 158 on a
  // wide one.
  const text = 26 + icon;
  return (
    <HExpdBuffCell width={width} height={height} mouseEnabled>
      <box name="card" {...place(0, 0, width, height)} anchorX={0.5} anchorY={0.5} mouseThrough>
        <picture skin="card-parchment" {...whole} />
        <picture name="imgSelect" skin="cell-selected" left={-8} right={-8} top={-8} bottom={-8} visible={false} />
        <box name="boxQuality" {...place((width - icon) / 2, 18, icon, icon)}>
          <ViewSwitcher />
          {frames.map((skin, i) => (
            <picture name={`${i + 1}`} skin={skin} width={icon} height={icon} />
          ))}
        </box>
        <EditorImg name="boxIcon" {...place((width - icon) / 2 + 12, 30, icon - 24, icon - 24)} />
        <label name="labName" {...place(4, text, width - 8, 36)} size="name" bold textAlign="center" />
        <label name="labGain" {...place(4, text + 36, width - 8, 50)} size="big" bold tone="gain" textAlign="center" />
        <box name="boxTargetType" {...place((width - 90) / 2, text + 88, 90, 28)}>
          <ViewSwitcher />
          {targets.map((words, i) => (
            <label name={`${i}`} width={90} height={28} size="second" tone="notice" textAlign="center" text={words} />
          ))}
        </box>
        <richText
          name="labDesc"
          {...place(14, text + 118, width - 28, 84)}
          size={isWide ? 'body' : 'second'}
          wrap
          mouseEnabled={false}
        />
        <Button
          name="btnSelect"
          kind="gold"
          small
          {...place((width - 150) / 2, height - 78, 150, 66)}
          label="带上"
          visible={false}
        />
      </box>
    </HExpdBuffCell>
  );
};
