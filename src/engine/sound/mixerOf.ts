import type { AudioOutput } from '../host/Host';

const mixers = new WeakMap<AudioOutput, AudioNode>();

/** Where all sounds meet: in a battle they are twice as loud together as can be played, and would crackle. */
export function mixerOf(output: AudioOutput): AudioNode {
  const known = mixers.get(output);
  if (known) return known;
  const mixer = new DynamicsCompressorNode(output, { threshold: -3, knee: 0, ratio: 20, attack: 0.001, release: 0.15 });
  mixer.connect(output.destination);
  mixers.set(output, mixer);
  return mixer;
}
