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
import { isOutage } from '@/store/http/transports';
import { getConfigIeltsAction } from '@/store/ielts/slice';
import type { IeltsSection } from '@/store/ielts/types';
import { examApi } from '@/store/mock-exam/api';
import { awaitRequest } from '@/store/request/awaitRequest';
import { IeltsSectionCard } from './IeltsSectionCard';
import { IeltsSectionStartModal } from './IeltsSectionStartModal';
import { isUnfinished, SECTIONS, sectionsOf } from './status';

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
  const ask = async () =>
    sectionsOf((await awaitRequest(dispatch, getConfigIeltsAction, { ieltsId })).data);
  // Each return is a load of its own: an old card would begin anew what has been handed in.
  const [visit, setVisit] = useState(1);
  useOnReturn(() => setVisit(visit + 1));
  const { state, data, reload } = useLoaded(`${ieltsId}/${visit}`, ask);
  const sections = data ?? [];

  const choose = (section: IeltsSection) => {
    const open = sections.find(isUnfinished);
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
  const showResult = (section: IeltsSection) =>
    navigation.navigate('IeltsRoutes', {
      screen: 'ResultExamIeltsDashboard',
      params: { ieltsId: section.ieltsId, statusbar: 'dark-content' },
    });
  const play = async (section: IeltsSection) => {
    const isWanted = begin();
    setBusy(true);
    const newest = (await ask().catch(() => undefined))?.find(({ type }) => type === section.type);
    if (!isWanted()) return;
    // Handed in on another device since.
    if (newest && isUnfinished(section) && !isUnfinished(newest)) {
      close();
      return showResult(newest);
    }
    if (newest?.status !== DOING) {
      // Any reply counts: it is asked before each section, and may call a test that has begun an error.
      const isBegun =
        newest &&
        (await examApi.startExam({ ieltsId }).then(
          () => true,
          error => !isOutage(error),
        ));
      if (!isWanted()) return;
      if (!isBegun) {
        setBusy(false);
        return showAlert('Notice', 'The test could not be started. Please try again.');
      }
    }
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
        {state === 'failed' && <LoadFailed onReload={reload} />}
        {sections.map(section => (
          <IeltsSectionCard
            key={section.type}
            data={section}
            onPressItem={() => choose(section)}
            onPressRetake={() => setChosen(section)}
            onPressResult={() => showResult(section)}
          />
        ))}
      </ScrollView>
      <Loading loading={state === 'waiting'} overPage />
      <IeltsSectionStartModal
        section={chosen}
        isBusy={isBusy}
        onClose={close}
        goToPlaying={section => void play(section)}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.DARK_BLUE },
  band: { alignItems: 'flex-end', paddingHorizontal: 16 },
  picture: { height: 110, resizeMode: 'contain' },
  body: { flex: 1, backgroundColor: COLORS.WHITE },
});
