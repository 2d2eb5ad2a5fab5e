import { decryptAnswers, encryptAnswers } from './answerCipher';

const proof = '17.42.42.027é';

test('reads what OpenSSL wrote with the passphrase', () => {
  // openssl enc -aes-256-cbc -md md5 -salt -a -pass pass:VELMORA_2026
  expect(decryptAnswers('U2FsdGVkX199ZkdPP+gPfTZMHUKm7N/ENvxopJOp7xs=')).toBe(proof);
});

test('the same answers look different each time, and read the same', () => {
  const codes = [encryptAnswers(proof), encryptAnswers(proof)];
  expect(new Set(codes).size).toBe(2);
  // OpenSSL's readers look for its magic word and eight bytes of salt.
  for (const code of codes) expect(atob(code)).toMatch(/^Salted__.{24}$/s);
  expect(codes.map(decryptAnswers)).toEqual([proof, proof]);
});
