/** An address without a scheme is completed; what is no text gives an empty one. */
export const getAvatarSource = (avatar: unknown): string => {
  if (typeof avatar !== 'string') return '';
  return avatar.startsWith('//') ? `https:${avatar}` : avatar;
};

/** The same as an image source, unless the address is none that we may load. Public, unused here. */
export const getAvatarSourceV2 = (avatar: unknown): { uri: string } | string => {
  const address = getAvatarSource(avatar);
  return address.includes('https://') ? { uri: address } : address;
};
