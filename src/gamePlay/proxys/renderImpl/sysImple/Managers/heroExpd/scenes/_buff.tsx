import { EditorImg, HExpdBuffCell, ViewSwitcher } from '#classes';
import { Button, place, whole } from '#kit';

const targets = ['全队', '护卫', '武修', '术修', '灵医', '仙族', '人族', '妖族', '雷部', '魔族', '神族', '全队'];
const frames = ['cell-green', 'cell-blue', 'cell-purple'] as const;

/** A talisman: what it does, and for whom. */
export const BuffCard = () => (
  <HExpdBuffCell width={186} height={380} mouseEnabled>
    <box name="card" {...place(0, 0, 186, 380)} anchorX={0.5} anchorY={0.5} mouseThrough>
      <picture skin="card-parchment" {...whole} />
      <picture name="imgSelect" skin="cell-selected" left={-8} right={-8} top={-8} bottom={-8} visible={false} />
      <box name="boxQuality" {...place(33, 18, 120, 120)}>
        <ViewSwitcher />
        {frames.map((skin, i) => (
          <picture name={`${i + 1}`} skin={skin} width={120} height={120} />
        ))}
      </box>
      <EditorImg name="boxIcon" {...place(45, 30, 96, 96)} />
      <label name="labName" {...place(4, 146, 178, 36)} size="name" bold textAlign="center" />
      <box name="boxTargetType" {...place(48, 184, 90, 28)}>
        <ViewSwitcher />
        {targets.map((text, i) => (
          <label name={`${i}`} width={90} height={28} size="second" tone="notice" textAlign="center" text={text} />
        ))}
      </box>
      <richText name="labDesc" {...place(14, 216, 158, 90)} size="second" wrap mouseEnabled={false} />
      <Button name="btnSelect" kind="gold" small {...place(18, 308, 150, 60)} label="带上" visible={false} />
    </box>
  </HExpdBuffCell>
);
