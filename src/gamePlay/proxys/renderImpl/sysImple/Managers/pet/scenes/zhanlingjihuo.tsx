import { RaiseSheet } from '#kit';
import { petSkill } from './_pet';

export default (
  <RaiseSheet title="灵宠激活" label="激活" height={1020}>
    <list var="listSkill" cell={petSkill} height={124} columns={4} gapX={40} />
  </RaiseSheet>
);
