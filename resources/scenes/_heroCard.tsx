import { CardTransCell, EditorImg, ViewSwitcher } from '#classes';
import type { Common } from '#kit';
import { whole } from '#kit';

const frames = { 0: 'cell-white', 3: 'cell-purple', 4: 'cell-orange', 5: 'cell-red' } as const;
const ranks = { 3: '灵品', 4: '仙品', 5: '圣品' };
const fames = { 1: '传说', 2: '神话' };

interface CardProps extends Common {
  name: string;
  /** It is a part of a cell, not a field of the view. */
  inCell?: boolean;
  height: number;
}

/** A hero's whole picture in the frame of its quality, with its name. */
export const HeroCard = ({ name, height, inCell, ...place }: CardProps) => {
  const width = Math.round((height * 5) / 7);
  const inner = { left: 8, right: 8, top: 8, bottom: 8 };
  const tag = { height: 28, size: 'note', bold: true, ground: 'ink', textAlign: 'center' } as const;
  return (
    <CardTransCell {...(inCell ? { name } : { var: name })} width={width} height={height} {...place}>
      <box name="quality" {...whole}>
        <ViewSwitcher />
        {Object.entries(frames).map(([quality, skin]) => (
          <picture name={quality} skin={skin} {...whole} />
        ))}
      </box>
      <EditorImg name="imgCard" {...inner} />
      <EditorImg name="imgItem" centerX={0} centerY={0} width={100} height={100} visible={false} />
      <picture skin="shade-foot" left={8} right={8} bottom={8} height={80} />
      <box name="quality1" left={14} top={14} width={56} height={28}>
        <ViewSwitcher />
        {Object.entries(ranks).map(([quality, text]) => (
          <label name={quality} width={56} bgColor="#101425" {...tag} text={text} />
        ))}
      </box>
      <box name="imgReDu" right={14} top={14} width={56} height={28}>
        <ViewSwitcher />
        {Object.entries(fames).map(([fame, text]) => (
          <label name={fame} width={56} bgColor="#A12A2A" {...tag} text={text} />
        ))}
      </box>
      <label
        name="labName"
        left={10}
        right={10}
        bottom={12}
        height={40}
        size="head"
        brush
        ground="ink"
        outline="dark"
        textAlign="center"
      />
    </CardTransCell>
  );
};
