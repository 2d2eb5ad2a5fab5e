import { ActivityIndicator, Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLoaded } from '@/shared/hooks/useLoaded';
import type { ScreenProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { HeaderBack } from '@/shared/widgets/HeaderBack';
import { LoadFailed } from '@/shared/widgets/NoData';
import { SubjectTiles } from '@/shared/widgets/SubjectTiles';
import { ZoomAnim } from '@/shared/widgets/ZoomAnim';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { currentToken } from '@/store/http/token';
import { fetchTextBookAction } from '@/store/practice/slice';
import { awaitRequest } from '@/store/request/awaitRequest';
import { asList } from '@/store/request/slice';

/** The subjects of the interactive textbook, for the pupil's grade. */
export const TextBookScreen = ({ navigation }: ScreenProps<'TextBook'>) => {
  const colors = useColors();
  const { top, bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const grade = useAppSelector(state => state.user.userJwt?.gradeId);
  const { state, data, reload } = useLoaded(grade ?? '', async gradeId =>
    asList((await awaitRequest(dispatch, fetchTextBookAction, { gradeId }))?.data).map(item => ({
      id: item.subjectCode,
      name: item.subjectName,
      item,
    })),
  );

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderBack title="Bài học tương tác" color={COLORS.WHITE} navigation={navigation} />
      <ScrollView
        style={{ backgroundColor: colors.background }}
        contentContainerStyle={{ paddingBottom: bottom + 20 }}
      >
        <ZoomAnim style={styles.head}>
          <Image
            source={require('@/asserts/images/velmora-plus/image_headerPlus.png')}
            style={styles.picture}
          />
        </ZoomAnim>
        {state === 'waiting' && <ActivityIndicator aria-label="Đang tải" color="#757575" />}
        {state === 'failed' && <LoadFailed onReload={reload} />}
        {data?.length === 0 && <Text style={styles.empty}>Khối lớp chưa có bài giảng</Text>}
        <SubjectTiles
          subjects={data ?? []}
          onPress={({ item }) => {
            if (!navigation.isFocused()) return;
            const token = currentToken();
            navigation.navigate('TextBookDetail', { item, token, statusbar: 'dark-content' });
          }}
        />
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.DARK_BLUE },
  head: { alignItems: 'center', marginVertical: 16 },
  picture: { width: 220, height: 170, resizeMode: 'contain' },
  empty: { textAlign: 'center', ...textStyle('bold', RFFonsize(15), COLORS._828282) },
});
