import { SupremeRcdPlayerCell, ViewSwitcher } from '#classes';
import { Caption, place, Verdict } from '#kit';

/** One of two who have met, 280 x 96. */
export const Met = ({ x, y, ...props }: { x: number; y: number; name?: string; var?: string }) => (
  <SupremeRcdPlayerCell {...props} {...place(x, y, 280, 96)}>
    <picture name="img" skin="field" {...place(0, 0, 280, 96)} />
    <picture name="imgHead" {...place(12, 16, 64, 64)} />
    <picture name="imgBorder" skin="avatar-frame" {...place(5, 9, 78, 78)} />
    <picture name="imgBgLev" skin="cell-empty-dark" {...place(60, 58, 30, 30)} />
    <Caption name="lblLev" {...place(50, 62, 50, 24)} size="note" />
    <label name="lblName" {...place(104, 12, 172, 32)} bold />
    <label name="cp" {...place(104, 50, 124, 28)} size="second" tone="soft" />
    <label name="labBye" {...place(0, 30, 280, 36)} size="name" tone="off" textAlign="center" text="轮空" />
    <box name="boxSide" {...place(232, 48, 38, 38)}>
      <ViewSwitcher />
      <Verdict won name="win" width={38} height={38} />
      <Verdict won={false} name="lose" width={38} height={38} />
    </box>
  </SupremeRcdPlayerCell>
);
