import Base64 from 'crypto-js/enc-base64';
import Utf8 from 'crypto-js/enc-utf8';

/** Words that comments show as "****", written so that nobody need read them here. */
const BadKeyword = [
  'ZG0=',
  'ZCBt',
  'dmNs',
  'ZGI=',
  'bG9s',
  'bMOjbg==',
  'dmM=',
  'dmFpdQ==',
  'dmMg',
  'bG96',
  'bG9uZQ==',
  'xJHhu5Q=',
  'ZGl6',
  'Y8OhYw==',
  'xJHhu5sgbWE=',
];

const decodeBase64 = (text: string) => Base64.parse(text).toString(Utf8);

/**
 * Only ASCII letters count as letters at a word's edge: with Unicode rules, other words would be
 * masked than in the web app.
 */
export const replaceCmt = (comment: string | null | undefined): string =>
  BadKeyword.reduce(
    (text, word) => text.replace(new RegExp(`\\b${decodeBase64(word)}\\b`, 'gi'), '****'),
    comment ?? '',
  );
