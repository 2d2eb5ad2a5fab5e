import { steady } from '../progress/seed.ts';

/** As the scoring service writes sounds: the letters, and the sound they stand for. */
const SOUNDS: Record<string, string> = {
  two: 'tw-t o-u',
  x: 'x-ks',
  squared: 's-s qu-kw are-ɛr d-d',
  equals: 'e-i qu-kw a-ə l-l s-z',
  eight: 'eigh-eɪ t-t',
  i: 'i-aɪ',
  have: 'h-h a-æ ve-v',
  four: 'f-f our-ɔ',
  cats: 'c-k a-æ ts-ts',
};

/** Nobody listens here: a recording gets the same score each time, in every band now and then. */
export function assess(sentence: string, recording: Buffer): string {
  const seed = steady(`${recording.length} ${recording.subarray(0, 400).toString('latin1')}`);
  const score = 35 + seed * 64;
  const words = sentence.split(' ').map((text, place) => {
    const sounds = (SOUNDS[text.toLowerCase()] ?? `${text}-${text}`).split(' ');
    const phonemes = sounds.map((sound, index) => {
      const [letters = '', ipa = ''] = sound.split('-');
      const luck = steady(`${seed} ${place} ${index}`) * 100;
      const decision = luck < score ? 'correct' : luck < score + 15 ? 'warning' : 'error';
      return { text: letters, ipa, decision };
    });
    return { text, ipa: phonemes.map(({ ipa }) => ipa).join(''), phonemes };
  });
  return JSON.stringify({ utterance: [{ nativeness_score: score, words }] });
}
