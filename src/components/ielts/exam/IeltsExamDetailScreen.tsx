import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { showAlert } from '@/platform/alert';
import { useLatest } from '@/shared/hooks/useLatest';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { useOnReturn } from '@/shared/hooks/useOnReturn';
import { images } from '@/shared/images';
import type { IeltsStackRoutes } from '@/shared/navigation/routes';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { HeaderNavigationUI } from '@/shared/widgets/HeaderNavigationUI';
import { Loading } from '@/shared/widgets/Loading';
import { LoadFailed } from '@/shared/widgets/NoData';
import { ZoomAnim } from '@/shared/widgets/ZoomAnim';
import { useAppDispatch } from '@/store/hooks';
import { getConfigIeltsAction } from '@/store/ielts/slice';
import type { IeltsSection } from '@/store/ielts/types';
import { examApi } from '@/store/mock-exam/api';
import { awaitRequest } from '@/store/request/awaitRequest';
import { IeltsSectionCard } from './IeltsSectionCard';
import { IeltsSectionStartModal } from './IeltsSectionStartModal';
import { SECTIONS } from './status';

const DOING = 1;

type Props = Pick<ScreenProps, 'navigation'> & {
  route: { params: IeltsStackRoutes['IeltsExamDetailScreen'] };
};

/** A mock test: its sections are taken in their order. */
export const IeltsExamDetailScreen = ({ navigation, route }: Props) => {
  const { ieltsId, name } = route.params.config;
  const { top, bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const begin = useLatest();
  const [chosen, setChosen] = useState<IeltsSection>();
  const [isBusy, setBusy] = useState(false);
  const { state, data, reload } = useLoaded(ieltsId, async id => {
    const { data: config } = await awaitRequest(dispatch, getConfigIeltsAction, { ieltsId: id });
    return [config.sectionListening, config.sectionReading, config.sectionWriting].filter(
      section => section != null,
    );
  });
  useOnReturn(reload);
  const sections = data ?? [];

  const choose = (section: IeltsSection) => {
    const open = sections.find(({ status }) => status === 0 || status === DOING);
    if (open === section) return setChosen(section);
    showAlert(
      'Notice',
      `You need to complete the "${SECTIONS[open?.type ?? 0]}" section before accessing this one.`,
    );
  };

  const close = () => {
    begin();
    setBusy(false);
    setChosen(undefined);
  };
  const play = async (section: IeltsSection) => {
    const isWanted = begin();
    if (section.status !== DOING) {
      setBusy(true);
      const reply = await examApi.startExam({ ieltsId }).catch(() => undefined);
      if (!isWanted()) return;
      if (reply?.status !== 1) {
        setBusy(false);
        const why = reply?.message || 'The test could not be started. Please try again.';
        return showAlert('Notice', why);
      }
    }
    // A section that has begun must not be begun again on return.
    reload();
    close();
    navigation.navigate('IeltsRoutes', {
      screen: 'ExamIeltsPlaying',
      params: { ieltsId, type: section.type, statusbar: 'dark-content' },
    });
  };

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderNavigationUI title={name} tintColor={COLORS.WHITE} navigation={navigation} />
      <ZoomAnim style={styles.band}>
        <Image source={images.image_ieltsHeaderV3} style={styles.picture} />
      </ZoomAnim>
      <ScrollView style={styles.body} contentContainerStyle={{ paddingBottom: bottom + 14 }}>
        {state === 'waiting' && <Loading loading />}
        {state === 'failed' && <LoadFailed onReload={reload} />}
        {sections.map(section => (
          <IeltsSectionCard
            key={section.type}
            data={section}
            onPressItem={() => choose(section)}
            onPressRetake={() => setChosen(section)}
            onPressResult={() =>
              navigation.navigate('IeltsRoutes', {
                screen: 'ResultExamIeltsDashboard',
                params: { ieltsId: section.ieltsId, statusbar: 'dark-content' },
              })
            }
          />
        ))}
      </ScrollView>
      <IeltsSectionStartModal section={chosen} isBusy={isBusy} onClose={close} goToPlaying={play} />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.DARK_BLUE },
  band: { alignItems: 'flex-end', paddingHorizontal: 16 },
  picture: { height: 110, resizeMode: 'contain' },
  body: { flex: 1, backgroundColor: COLORS.WHITE },
});
