import { openAddress } from '../open-outside';
import type { AskForRating } from './types';

export const askForRating: AskForRating = storePage => openAddress(storePage);
