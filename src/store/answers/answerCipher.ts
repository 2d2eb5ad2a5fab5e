import AES from 'crypto-js/aes';
import Utf8 from 'crypto-js/enc-utf8';
import WordArray from 'crypto-js/lib-typedarrays';
import { ANSWER_QR_PASSPHRASE } from '@/shared/settings';

/** The package finds no random numbers on phones. A salt needn't be secret, only another each time. */
const freshSalt = () =>
  WordArray.create([0, 0].map(() => Math.floor(Math.random() * 0x1_0000_0000)));

/** The text of an answer QR code, in the form of OpenSSL's passphrase encryption. */
export const encryptAnswers = (text: string): string =>
  AES.encrypt(text, ANSWER_QR_PASSPHRASE, { salt: freshSalt() }).toString();

/** Of a text that isn't one of ours mostly nothing is left: it is empty, or can't be read and throws. */
export const decryptAnswers = (text: string): string =>
  AES.decrypt(text, ANSWER_QR_PASSPHRASE).toString(Utf8);
