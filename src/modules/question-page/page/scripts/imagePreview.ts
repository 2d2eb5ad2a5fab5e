/*
 * Passes a request to preview pictures on as a message.
 */
import { page } from '../lib/page';

page.onPreview = (images, index) => page.postMessage('PreviewImage', { images, index });
