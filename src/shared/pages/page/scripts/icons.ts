/** For pages without formulas, which fetch the icons themselves. */
import { fetchIcons } from '../lib/icons';
import { whenReady } from '../lib/signals';

whenReady(fetchIcons);
