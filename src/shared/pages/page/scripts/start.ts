import { tellReady } from '../lib/signals';

tellReady();
