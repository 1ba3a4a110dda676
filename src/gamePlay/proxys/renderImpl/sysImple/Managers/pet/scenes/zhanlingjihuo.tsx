/*
 * Lays out the sheet for activating a pet: RaiseSheet with the pet's skills added as a centred row
 * of four columns.
 */
import { RaiseSheet } from '#kit';
import { petSkill } from './_pet';

export default (
  <RaiseSheet title="灵宠激活" label="激活" height={1020}>
    <box name="boxSkills" height={124}>
      <list
        centred
        var="listSkill"
        cell={petSkill}
        centerX={0}
        top={0}
        width={536}
        height={124}
        columns={4}
        gapX={40}
      />
    </box>
  </RaiseSheet>
);
