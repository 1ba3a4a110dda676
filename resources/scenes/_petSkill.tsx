import { EditorImg, PetSkillBox, ViewSwitcher } from '#classes';
import { Caption, place, whole } from '#kit';
import type { SceneElement } from '#kit/element';

const borders = { entry: 'blue', normal: 'green', ultimate: 'orange', assist: 'purple' } as const;

const skillOn = (ground?: SceneElement) => (
  <PetSkillBox width={104} height={124} mouseEnabled>
    <box name="boxDi" {...place(8, 0, 88, 88)}>
      <ViewSwitcher />
      {Object.entries(borders).map(([name, colour]) => (
        <picture name={name} skin={`cell-${colour}`} {...whole} />
      ))}
    </box>
    <EditorImg name="icon" {...place(16, 7, 72, 72)} />
    <Caption name="level" {...place(8, 58, 80, 26)} size="second" textAlign="right" />
    {ground}
    <label name="name" {...place(0, 92, 104, 28)} size="second" bold textAlign="center" />
  </PetSkillBox>
);

/** A pet's skill, and the place that it has. */
export const petSkill = skillOn();
/** The same on a picture, where its coloured name needs paper. */
export const petSkillOnPicture = skillOn(<picture skin="card-parchment" {...place(12, 90, 80, 32)} />);
