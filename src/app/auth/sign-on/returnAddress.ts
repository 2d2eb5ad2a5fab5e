/*
 * Reads the tokens out of the addresses that the two login pages return to. Both readers give
 * undefined when there is no usable access token, so callers need a single check.
 */
import { blockedUrls } from '@/store/auth/api';
import type { TokenPair } from '@/store/auth/types';

/**
 * The name of the parameter is part of the prefix, so an address with another parameter before the
 * token does not match.
 */
const MICROSOFT = `${blockedUrls[0]}/login?access_token=`;

/** A malformed percent sign makes the whole address worthless. */
const decode = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return undefined;
  }
};

export const readMicrosoftToken = (url: string): string | undefined => {
  if (!url.startsWith(MICROSOFT)) return undefined;
  const [token = ''] = url.slice(MICROSOFT.length).split('&');
  // Plus signs turn into blanks before decoding, so that an encoded plus, "%2B", survives as a
  // plus. An empty token ends up as undefined.
  return decode(token.replaceAll('+', ' ')) || undefined;
};

export const readCityTokens = (url: string): TokenPair | undefined => {
  const query = url.includes('?') ? url.slice(url.indexOf('?') + 1) : '';
  const pieces = query.split('&').map(piece => piece.split('='));
  // The first parameter of that name counts, and its text ends at a second "=".
  const textOf = (name: string) => pieces.find(([key]) => key === name)?.[1];
  const refresh = textOf('refresh_token');
  const accessToken = decode(textOf('access_token') ?? '');
  // Null says that no refresh token was sent, undefined that it could not be decoded; the latter
  // rejects the pair.
  const refreshToken = refresh === undefined ? null : decode(refresh);
  return accessToken && refreshToken !== undefined ? { accessToken, refreshToken } : undefined;
};
