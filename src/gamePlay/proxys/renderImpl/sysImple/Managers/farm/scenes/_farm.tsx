import { EditorImg, ViewSwitcher } from '#classes';
import { place, whole } from '#kit';

const frames = ['cell-white', 'cell-green', 'cell-blue', 'cell-purple', 'cell-orange', 'cell-red'] as const;

/** A seed's picture in the frame of its quality, which is called "0" to "5". */
export const Seed = ({ side, icon = 'icon' }: { side: number; icon?: string }) => (
  <>
    <box name="boxCtn" {...place(0, 0, side, side)}>
      <ViewSwitcher />
      {frames.map((skin, i) => (
        <picture name={`${i}`} skin={skin} {...whole} />
      ))}
    </box>
    <EditorImg name={icon} {...place(side * 0.12, side * 0.1, side * 0.76, side * 0.76)} />
  </>
);
