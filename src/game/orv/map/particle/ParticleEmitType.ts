/** Where particles come from: a point, a rectangle, or what is visible of a sprite. */
export const ParticleEmitType = { POINT: 0, CUSTOM: 2, CUSTOM_VISIBLE: 3 } as const;
export type ParticleEmitType = (typeof ParticleEmitType)[keyof typeof ParticleEmitType];
