import type { Common } from '#kit';
import { Button, PlacedDialog, place } from '#kit';

/** Where the picture of a riddle lies. */
export const picture = place(60, 222, 580, 500);

/** A riddle: its words, its time, a picture and a hint. */
export const Riddle = ({ children }: { children?: Common['children'] }) => (
  <PlacedDialog width={700} height={900} titleVar="labStage" title="关卡">
    <label var="labDesc" {...place(50, 96, 600, 64)} size="name" bold wrap textAlign="center" />
    <label var="labTime" {...place(250, 168, 200, 44)} size="head" bold tone="notice" textAlign="center" />
    {children}
    <Button var="btnRefresh" kind="neutral" {...place(112, 748, 220, 80)} label="重来" />
    <Button var="btnTip" kind="mist" {...place(368, 748, 220, 80)} label="提示" />
  </PlacedDialog>
);
