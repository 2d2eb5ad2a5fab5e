import { isAvailableAsync, requestReview } from 'expo-store-review';
import { openAddress } from '../open-outside';
import type { AskForRating } from './types';

export const askForRating: AskForRating = async storePage => {
  try {
    if (await isAvailableAsync()) return await requestReview();
  } catch {
    // Phones without the store's services say that they can, and then can't.
  }
  await openAddress(storePage);
};
