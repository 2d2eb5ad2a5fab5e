import type { ImageSourcePropType } from 'react-native';

interface Look {
  /** Its cover. */
  image: ImageSourcePropType;
  icon: ImageSourcePropType;
  color: string;
}

const [kntt, ctst, cd, ilsw]: [Look, Look, Look, Look] = [
  {
    image: require('@/asserts/images/self-learning/book_1.png'),
    icon: require('@/asserts/images/self-learning/KNTT_logo.png'),
    color: '#E0CE4A',
  },
  {
    image: require('@/asserts/images/self-learning/book_2.png'),
    icon: require('@/asserts/images/self-learning/CTST_logo.png'),
    color: '#5BAAEA',
  },
  {
    image: require('@/asserts/images/self-learning/book_3.png'),
    icon: require('@/asserts/images/self-learning/CD_logo.png'),
    color: '#42C9A0',
  },
  {
    image: require('@/asserts/images/self-learning/book_4.png'),
    icon: require('@/asserts/images/self-learning/ILSW_logo.png'),
    color: '#38519B',
  },
];

/** How we draw the textbook series that we know, by code. Some books have none: null. */
export const BookEnumMap = new Map<string | null, Look>([
  ['KNTT', kntt],
  ['CD', cd],
  ['CB', cd],
  ['ENW', cd],
  ['CTST', ctst],
  ['FG', ctst],
  ['ILSW', ilsw],
  ['GS', ilsw],
  [null, ctst],
]);
