import { useState } from 'react';
import { secondTaps } from '../secondTap';

export const useSecondTap = () => useState(secondTaps)[0];
