import type { ImageSourcePropType } from 'react-native';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { HeaderNavigationUI } from '@/shared/widgets/HeaderNavigationUI';
import type { OnlineClass } from '@/store/classroom/types';

type Props = {
  title: string | undefined;
  /** The picture of the way to the class's history, and whose it is. */
  source?: ImageSourcePropType;
  item?: OnlineClass;
};

/** The title bar of a class, on the picture behind it. */
export const HeaderOnline = ({ title, source, item }: Props) => {
  const navigation = useScreenNavigation();
  return (
    <HeaderNavigationUI
      title={title}
      tintColor={COLORS.WHITE}
      navigation={navigation}
      image={source}
      imageLabel="Lịch sử tham gia"
      onPress={() =>
        item && navigation.navigate('OnlineClassHistory', { item, statusbar: 'light-content' })
      }
    />
  );
};
