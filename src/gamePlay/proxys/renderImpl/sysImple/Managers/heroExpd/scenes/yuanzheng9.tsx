/*
 * Lays out the choice of a way: three cards side by side and one button to set out. The cards
 * share one component, and the index both picks the words and ends each var name.
 */
import type { Common } from '#kit';
import { Button, GiftItem, PlacedDialog, place, whole } from '#kit';

/**
 * Name, words, and the number of the island picture, which is not the index: the third way shows
 * marchIsle7.
 */
const ways = [
  ['长亭', '一碗面的路程', 0],
  ['山口', '要带够干粮', 2],
  ['雾关', '带够会唱歌的人', 7],
] as const;

/**
 * The index goes into names such as img0, labLev0 and listRwd0, which keeps the parts of the three
 * cards apart. Cards are 200 apart and 184 wide, which leaves 16 between them.
 */
const Way = ({ index, ...props }: Common & { index: 0 | 1 | 2 }) => {
  const [name, words, isle] = ways[index];
  return (
    <box var={`img${index}`} width={184} height={424} anchorX={0.5} anchorY={0.5} mouseEnabled {...props}>
      <picture skin="card-parchment" {...whole} />
      <picture
        var={`imgSelect${index}`}
        skin="cell-selected"
        left={-8}
        right={-8}
        top={-8}
        bottom={-8}
        visible={false}
      />
      <picture skin={`ui/modes/marchIsle${isle}.webp`} {...place(4, 40, 176, 192)} />
      <label {...place(0, 226, 184, 50)} size="head" brush textAlign="center" text={name} />
      <label {...place(0, 276, 184, 30)} size="second" tone="soft" textAlign="center" text={words} />
      <label var={`labLev${index}`} {...place(0, 312, 184, 30)} size="second" bold textAlign="center" />
      <list
        var={`listRwd${index}`}
        {...place(8, 350, 168, 52)}
        columns={3}
        rows={1}
        gapX={6}
        cell={<GiftItem side={52} />}
        mouseEnabled={false}
      />
      <label var={`imgOverlay${index}`} {...whole} bgColor="#101425" ground="ink" alpha={0.1} />
    </box>
  );
};

/** How hard the way may be. */
export default (
  <PlacedDialog width={700} height={704} title="走哪条路">
    {([0, 1, 2] as const).map((index) => (
      <Way index={index} x={58 + index * 200} y={110} />
    ))}
    <Button var="btnConfirm" {...place(240, 574, 220, 80)} label="出发" />
  </PlacedDialog>
);
