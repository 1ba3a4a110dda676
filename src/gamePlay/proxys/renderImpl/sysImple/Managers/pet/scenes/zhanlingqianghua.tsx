/*
 * Lays out the star-raising sheet: RaiseSheet plus a help button at its top right.
 */
import { Button, RaiseSheet } from '#kit';

export default (
  <RaiseSheet title="灵宠升星" label="升星" height={870}>
    <Button free var="btnIntro" skin="btn-help" right={14} top={14} />
  </RaiseSheet>
);
