import { type ComponentProps, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { NoData } from '@/shared/widgets/NoData';
import { RowList } from '@/shared/widgets/RowList';
import type { AssignedDocument } from '@/store/digital-classroom/types';
import { DocumentCard } from './DocumentCard';
import { useDocuments } from './useDocuments';

type ListProps = Omit<ComponentProps<typeof RowList<AssignedDocument>>, 'data' | 'Row' | 'onPress'>;
type Props = ListProps & {
  data?: readonly AssignedDocument[] | null;
  /** Of the words that stand for an empty list. */
  color?: string;
};

/**
 * All papers, newest first. It scrolls by itself: what stands above them on the screen is its
 * `ListHeaderComponent`.
 */
export const DocumentCardList = ({ data, color, ...list }: Props) => {
  const { takeDocument } = useDocuments();
  const newestFirst = useMemo(
    () => [...(data ?? [])].sort((one, other) => other.timeAssign - one.timeAssign),
    [data],
  );
  return (
    <RowList
      ListEmptyComponent={<NoData color={color} />}
      contentContainerStyle={styles.list}
      {...list}
      data={newestFirst}
      Row={DocumentCard}
      onPress={takeDocument}
    />
  );
};

const styles = StyleSheet.create({ list: { gap: 10, padding: 15 } });
