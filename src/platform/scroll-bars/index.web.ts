import { StyleSheet } from 'react-native';
import type { ShowScrollBars } from './types';

/** What react-native-web gives to rows that show no bar, as the names of its classes. */
const namesOf = StyleSheet as unknown as (style: object) => [classNames: string];
const [names] = namesOf(
  StyleSheet.create({
    row: { overflowX: 'auto', overflowY: 'hidden', scrollbarWidth: 'none' } as object,
  }).row,
);
const ROW = names
  .split(' ')
  .map(name => `.${name}`)
  .join('');

// A wheel that turns one way doesn't move them, nor does dragging. Older browsers know the last two rules alone.
const STYLE = `@media (hover: hover) and (pointer: fine) {
  ${ROW} { scrollbar-width: thin }
  ${ROW}::-webkit-scrollbar { display: block; height: 8px }
  ${ROW}::-webkit-scrollbar-thumb { border-radius: 4px; background: rgba(0, 0, 0, 0.3) }
}`;

export const showScrollBars: ShowScrollBars = () => {
  document.head.appendChild(document.createElement('style')).textContent = STYLE;
};
