import { whenReady } from '@/shared/pages/page/lib/signals';
import { showPictures } from '../lib/pictures';

whenReady(() => showPictures($<HTMLImageElement>('img')));
