import { showLatePictures } from '../lib/latePictures';
import { whenReady } from '../lib/signals';

whenReady(() => showLatePictures(document));
