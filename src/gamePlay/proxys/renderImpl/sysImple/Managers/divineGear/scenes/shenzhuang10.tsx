/*
 * Lays out the sheet where pieces from the bag are picked in a grid and melted, with a line and a
 * list for what comes back.
 */
import { Actions, Button, FullList, pickCell, SmallSheet } from '#kit';
import { backList } from './_back';

export default (
  <SmallSheet title="分解神装" height={860}>
    <FullList var="listPiece" cell={pickCell} columns={6} gapX={15} gapY={12} empty="背包里没有神装" selectEnabled />
    <label var="labBack" height={30} size="second" tone="soft" textAlign="center" />
    <box height={80}>{backList({ var: 'listBack', width: 678, columns: 7 })}</box>
    <Actions>
      <Button var="btnMelt" label="分解" />
    </Actions>
  </SmallSheet>
);
