/**
 * Whoever frames this page chooses the film, by what stands behind the "#". Any other address would
 * make it a way to show other people's pages under our name.
 */
import { filmAddress } from '../filmAddress';

declare const FILM_PLAYERS: string[];

const film = filmAddress(location.hash.slice(1), FILM_PLAYERS);
if (film) document.querySelector('iframe')?.setAttribute('src', film);
// A page that is older than the app may not know its players.
else document.body.textContent = 'Không mở được video';
