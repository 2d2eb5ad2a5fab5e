import { FlatList, RefreshControl, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { alertRedo } from '@/components/common/ielts/alertRedo';
import { showAlert } from '@/platform/alert';
import { useAskFirst } from '@/shared/hooks/useAskFirst';
import { useSteady } from '@/shared/hooks/useSteady';
import type { IeltsScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { DropdownSelect } from '@/shared/widgets/DropdownSelect';
import { HeaderNavigationUI } from '@/shared/widgets/HeaderNavigationUI';
import { Icon } from '@/shared/widgets/Icon';
import { Loading } from '@/shared/widgets/Loading';
import { MoreFoot } from '@/shared/widgets/MoreFoot';
import { LoadFailed } from '@/shared/widgets/NoData';
import type { IeltsPracticeItem as Practice } from '@/store/ielts-practice/types';
import { IeltsPracticeItem } from './IeltsPracticeItem';
import { RiseIn } from './RiseIn';
import { type Action, actionsOf, ESectionPraceticeIelts, idOf } from './skills';
import { usePracticePages } from './usePracticePages';

const DARK = 'rgb(43, 65, 130)';

type Filter = ReturnType<typeof usePracticePages>['filters'][number];

const SkillFilter = ({ label, data, code, choose }: Filter) => {
  const entries = [{ code: '', name: 'All' }, ...data];
  return (
    <View style={styles.filter}>
      <Text style={styles.caption}>{label}</Text>
      <DropdownSelect
        aria-label={label}
        data={entries.map(({ name }) => name)}
        selected={entries.findIndex(entry => entry.code === code)}
        onSelect={place => choose(entries[place]?.code ?? '')}
        icon={<Icon name="angle-down" size={12} color={COLORS.DARK_BLUE} />}
      />
    </View>
  );
};

/** The practices of one skill. */
export const ListPracticeIeltsSkill = ({
  navigation,
  route,
}: IeltsScreenProps<'ListPracticeIeltsSkill'>) => {
  const skill = route.params.id;
  const { top, bottom } = useSafeAreaInsets();
  const pages = usePracticePages(skill);
  const { state, rows, isBusy, hasMore, reload, loadMore, filters } = pages;
  const { askFirst, asked } = useAskFirst();

  const open = useSteady((what: Action['opens'], practice: Practice) => {
    const params = { idType: skill, idPracetice: idOf(practice) };
    // Spoken answers have their marks part by part.
    if (skill === ESectionPraceticeIelts.SPEAKING_AI) {
      return navigation.navigate('PraceticeIeltsSpeakingIeltParts', params);
    }
    const play = () => navigation.navigate('PraceticeIeltsPlaying', params);
    const showResult = () => navigation.navigate('ResultPracticeIetls', params);
    if (what === 'result') return showResult();
    if (what === 'again') {
      // The alert outlives the screen.
      return alertRedo('practice', () => navigation.isFocused() && play());
    }
    void askFirst(
      params.idPracetice,
      () => pages.askNewest(practice),
      ({ status }) => {
        const isIn = actionsOf(skill, status).some(({ opens }) => opens === 'result');
        // Handed in on another device since.
        if (isIn) reload();
        return isIn ? showResult() : play();
      },
      () => showAlert('Notice', 'The practice could not be opened. Please try again.'),
    );
  });

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderNavigationUI title="List of skills" tintColor={COLORS.WHITE} navigation={navigation} />
      <View style={styles.filters}>
        {filters.map(filter => (
          <SkillFilter key={filter.label} {...filter} />
        ))}
      </View>
      <FlatList
        data={rows}
        keyExtractor={idOf}
        renderItem={({ item, index }) => (
          // Rows far down are seen late enough.
          <RiseIn place={Math.min(index, 5)}>
            <IeltsPracticeItem item={item} skill={skill} open={open} />
          </RiseIn>
        )}
        refreshControl={
          <RefreshControl refreshing={isBusy && state === 'shown'} onRefresh={reload} />
        }
        // Whatever changes its height brings an empty list to its end.
        onEndReached={() => rows.length > 0 && hasMore && !isBusy && loadMore()}
        onEndReachedThreshold={0.1}
        ListEmptyComponent={
          state === 'failed' ? (
            <LoadFailed onReload={reload} />
          ) : state === 'shown' ? (
            <Text style={styles.empty}>No data found</Text>
          ) : undefined
        }
        ListFooterComponent={
          <MoreFoot hasMore={hasMore && rows.length > 0} isLoading={isBusy} onPress={loadMore} />
        }
        style={styles.body}
        contentContainerStyle={{ paddingBottom: bottom }}
      />
      <Loading loading={asked !== undefined} overPage />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: DARK },
  filters: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 12,
    paddingHorizontal: 16,
    paddingBottom: 12,
  },
  filter: { width: 150, flexShrink: 1, gap: 4 },
  caption: textStyle('regular', RFFonsize(11), COLORS.WHITE),
  body: { flex: 1, backgroundColor: COLORS.WHITE },
  empty: {
    marginTop: 60,
    textAlign: 'center',
    ...textStyle('regular', RFFonsize(15), COLORS._828282),
  },
});
