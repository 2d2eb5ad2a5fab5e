import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Globals } from '@/shared/globals';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { usePause } from '@/shared/hooks/usePause';
import { useSteady } from '@/shared/hooks/useSteady';
import type { ScreenProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { HeaderBack } from '@/shared/widgets/HeaderBack';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';
import { laboratoryAction, searchLaboratoryAction } from '@/store/statistics/slice';
import { LaboratoryList } from './LaboratoryList';
import { LaboratoryPlaceholder } from './LaboratoryPlaceholder';

/** In the order of the drop-down. */
const laboratorySubjects = [
  { code: 'TOAN', label: 'Toán' },
  { code: 'HOAHOC', label: 'Hoá học' },
  { code: 'VATLY', label: 'Vật lý' },
  { code: 'SINH', label: 'Sinh học' },
];
const labels = laboratorySubjects.map(({ label }) => label);

/** The simulations of all subjects, or of the one chosen last. */
export const LaboratoryScreen = ({ navigation }: ScreenProps<'Laboratory'>) => {
  const { background, text } = useColors();
  const { top, bottom } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const pause = usePause();
  const dispatch = useAppDispatch();
  const { isLoadLabora, laboratory, dataSearch } = useAppSelector(state => state.statisticReducer);

  const { state, reload } = useLoaded('all', () => awaitRequest(dispatch, laboratoryAction, {}));

  // The store still has the subject of the last opening, and the drop-down no longer names it.
  const [isChosen, setChosen] = useState(false);
  const searchLaborary = useSteady(async (place: number) => {
    await pause(350);
    setChosen(true);
    dispatch(searchLaboratoryAction({ subjectCode: laboratorySubjects[place]?.code ?? 'SINH' }));
  });
  // Of two such screens the drop-down serves the one in sight.
  useEffect(() => {
    if (isFocused) Globals.searchLaborary = searchLaborary;
  }, [isFocused, searchLaborary]);

  return (
    <View style={[styles.screen, { paddingTop: top, backgroundColor: background }]}>
      <HeaderBack
        title="Phòng thí nghiệm"
        color={text}
        backgroundColor="transparent"
        navigation={navigation}
        dropfilter
        dataDropdown={labels}
      />
      {isLoadLabora ? (
        <ScrollView>
          <LaboratoryPlaceholder />
        </ScrollView>
      ) : (
        <LaboratoryList
          data={isChosen && dataSearch.length > 0 ? dataSearch : laboratory}
          open={item =>
            navigation.navigate('LaboratoryPlaying', { item, statusbar: 'light-content' })
          }
          isFailed={state === 'failed'}
          reload={reload}
          bottom={bottom}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 } });
