import type { ComponentType, ReactElement } from 'react';
import {
  ActivityIndicator,
  RefreshControl,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isBrowser } from '@/platform/device-info';
import { WINDOW } from '@/shared/constants/const';
import { images } from '@/shared/images';
import { COLORS } from '@/shared/theme/colors';
import { RowList, type RowProps } from '@/shared/widgets/RowList';
import { SchoolHeader } from '@/shared/widgets/SchoolHeader';
import { EmptyOrError } from './EmptyOrError';

type Props<Item> = {
  navigation: { goBack: () => void };
  title: string;
  description: string;
  styleDes?: StyleProp<TextStyle>;
  data: Item[];
  Row: ComponentType<RowProps<Item>>;
  onPress: (item: Item) => void;
  isLoading: boolean;
  /** Why the list didn't come. */
  message: string;
  /** What stands in place of an empty one. */
  empty: ReactElement;
  onReload: () => void;
};

/** A list of exams or of their tests, on a white sheet under the tall header. */
export const ExamSheet = <Item,>({
  navigation,
  title,
  description,
  styleDes,
  data,
  Row,
  onPress,
  isLoading,
  message,
  empty,
  onReload,
}: Props<Item>) => {
  const { bottom } = useSafeAreaInsets();
  const nothing = () => {
    // Only phones show the spinner of a list that is pulled, and only there can it be pulled.
    if (isLoading) return <View style={styles.waiting}>{isBrowser && <Spinner />}</View>;
    return message ? (
      <EmptyOrError title={message} onRefresh={isBrowser ? onReload : undefined} />
    ) : (
      empty
    );
  };
  return (
    <View style={styles.screen}>
      <SchoolHeader
        navigation={navigation}
        title={title}
        icon={images.icon_clockExamV3}
        description={description}
        styleDes={styleDes}
      />
      <View style={styles.sheet}>
        <RowList
          data={data}
          Row={Row}
          onPress={onPress}
          initialNumToRender={8}
          refreshControl={
            <RefreshControl
              refreshing={isLoading}
              onRefresh={onReload}
              tintColor={COLORS.LIGHT_AMBER}
              colors={[COLORS.LIGHT_AMBER]}
            />
          }
          ListEmptyComponent={nothing()}
          contentContainerStyle={[styles.list, { paddingBottom: 30 + bottom }]}
        />
      </View>
    </View>
  );
};

const Spinner = () => <ActivityIndicator color={COLORS.LIGHT_AMBER} />;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.DARK_BLUE },
  sheet: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: COLORS.WHITE,
  },
  // The picture of the header reaches over the sheet's edge.
  list: { gap: 12, paddingTop: 20, paddingHorizontal: 15 },
  waiting: { height: WINDOW.height / 2, justifyContent: 'center' },
});
