import { useState } from 'react';
import { Image } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import type { BookGroupRecord } from '@/store/lesson/types';
import { BookEnumMap } from './bookSeries';

type Props = { series: BookGroupRecord; size: number };

/** The sign of a textbook series; our own where the server's can't be had. */
export const SeriesPicture = ({ series: { id, icon }, size }: Props) => {
  const [broken, setBroken] = useState<string>();
  const known = BookEnumMap.get(id)?.icon;
  return (
    <Image
      source={icon && icon !== broken ? { uri: icon } : known}
      onError={() => setBroken(icon)}
      style={{
        width: size,
        height: size,
        borderWidth: 1,
        borderColor: COLORS.PALE_BLUE,
        borderRadius: size / 2,
        backgroundColor: COLORS.WHITE,
      }}
    />
  );
};
