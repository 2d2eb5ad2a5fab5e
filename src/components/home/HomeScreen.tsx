import { type ComponentType, useMemo } from 'react';
import { RefreshControl, ScrollView, StyleSheet } from 'react-native';
import { GreetingHeader } from '@/components/common/header/GreetingHeader';
import { TabScreen } from '@/components/common/header/TabScreen';
import { isSchoolUser } from '@/shared/account/rules';
import type { TabProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { FadeInView } from '@/shared/widgets/FadeInView';
import { PanelHeader } from '@/shared/widgets/PanelHeader';
import { useAppSelector } from '@/store/hooks';
import { BirthdayOverlay } from './BirthdayOverlay';
import { HomePlusSection } from './plus/HomePlusSection';
import { ReloadPanel } from './ReloadPanel';
import { SubjectGrid } from './subjects/SubjectGrid';
import { HomeTestSection } from './tests/HomeTestSection';
import { useHomeData } from './useHomeData';

type Props = TabProps & {
  /** School work, for accounts of a school. */
  SchoolBlock?: ComponentType<{ isLoadingRoot: boolean; onRefresh: () => void }>;
};

export const HomeScreen = ({ navigation, SchoolBlock }: Props) => {
  const colors = useColors();
  const { token, load } = useHomeData();
  const { listSubject, isLoadingSubject } = useAppSelector(state => state.practice);
  const isSchoolAccount = useMemo(() => isSchoolUser(token), [token]);

  return (
    <TabScreen navigation={navigation}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={
          <RefreshControl
            refreshing={isLoadingSubject}
            onRefresh={load}
            tintColor={colors.text}
            colors={[colors.text]}
          />
        }
      >
        <FadeInView duration={800} style={styles.content}>
          <GreetingHeader isTitle={false} title="" color={colors.text} />
          {isSchoolAccount && SchoolBlock && (
            <SchoolBlock isLoadingRoot={isLoadingSubject} onRefresh={load} />
          )}
          {listSubject.length === 0 && !isLoadingSubject && <ReloadPanel onPress={load} />}
          {listSubject.length > 0 && (
            <PanelHeader
              title="Tự luyện"
              textRight="Xem thêm"
              onMore={() => navigation.navigate('PracticeSubject')}
            />
          )}
          <SubjectGrid
            isLoading={isLoadingSubject}
            listSubject={listSubject}
            navigation={navigation}
          />
          <PanelHeader title="Kiểm tra" />
          <HomeTestSection />
          <PanelHeader title="Velmora Plus" />
          <HomePlusSection />
        </FadeInView>
      </ScrollView>
      <BirthdayOverlay />
    </TabScreen>
  );
};

const styles = StyleSheet.create({
  content: { paddingTop: 8, paddingBottom: 30 },
});
