import { RefreshControl, StyleSheet, Text, View } from 'react-native';
import { SCREEN_HEIGHT } from '@/shared/constants/const';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { images } from '@/shared/images';
import type { ScreenProps } from '@/shared/navigation/screen';
import { useColors, useThemeMode } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { LoadFailed } from '@/shared/widgets/NoData';
import { RowList } from '@/shared/widgets/RowList';
import { SchoolHeader } from '@/shared/widgets/SchoolHeader';
import { useAppDispatch } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';
import { asList } from '@/store/request/slice';
import { fetchListClassOfUserAction } from '@/store/school-online/slice';
import { ClassItem } from './ClassItem';

/** The school classes of the pupil; each leads to its homework. */
export const ClassListScreen = ({ navigation }: ScreenProps<'ListClassUser'>) => {
  const colors = useColors();
  const isDark = useThemeMode() === 'dark';
  const dispatch = useAppDispatch();
  const { state, data, isBusy, reload } = useLoaded('classes', async () =>
    asList(await awaitRequest(dispatch, fetchListClassOfUserAction, { indexPage: 0 })),
  );

  const empty = {
    waiting: undefined,
    failed: <LoadFailed onReload={reload} />,
    shown: <Text style={styles.nothing}>Hiện tại không có dữ liệu</Text>,
  };
  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]}>
      <SchoolHeader
        navigation={navigation}
        bgColor={COLORS.DARK_BLUE}
        title="Bài tập"
        description="Các bộ đề"
        icon={images.icon_excerHeaderV3}
        tintColor={COLORS.DARK_BLUE}
      />
      <RowList
        data={data ?? []}
        Row={ClassItem}
        onPress={({ classId, name, subjectCode, teacherName }) =>
          navigation.navigate('ListHomeWork', {
            idClass: classId,
            name,
            subjectCode,
            teacherName,
            statusbar: 'light-content',
          })
        }
        initialNumToRender={10}
        refreshControl={
          <RefreshControl
            refreshing={isBusy}
            onRefresh={reload}
            tintColor={isDark ? COLORS.WHITE : COLORS.DARK_BLUE}
          />
        }
        ListEmptyComponent={<View style={styles.empty}>{empty[state]}</View>}
        contentContainerStyle={styles.list}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { gap: 12, paddingTop: 30, paddingHorizontal: 15, paddingBottom: 40 },
  empty: { height: SCREEN_HEIGHT / 2, alignItems: 'center', justifyContent: 'center' },
  nothing: { ...textStyle('regular', RFFonsize(14), '#FF7B59'), fontStyle: 'italic' },
});
