import { Button, PlacedDialog, place } from '#kit';
import { option } from './_parts';

/** The question of somebody who asks for help. */
export default (
  <PlacedDialog width={680} height={760} title="帮忙看看">
    <label var="question" {...place(70, 96, 540, 120)} size="head" bold wrap textAlign="center" />
    <list var="listQuestion" cell={option} columns={1} rows={4} gapY={14} selectEnabled {...place(70, 232, 540, 346)} />
    <Button var="btnGo" label="就选它" {...place(230, 612, 220, 80)} />
  </PlacedDialog>
);
