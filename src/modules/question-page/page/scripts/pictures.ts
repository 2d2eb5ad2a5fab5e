import { showPictures } from '../lib/pictures';

$(() => showPictures($<HTMLImageElement>('img')));
