import { showAlert } from '@/platform/alert';
import { useLatest } from '@/shared/hooks/useLatest';
import { useScreenNavigation } from '@/shared/navigation/screen';

/** Asks whether a finished practice is to begin anew. Settles with a yes; a no leaves the player. */
export const useRedoAlert = () => {
  const navigation = useScreenNavigation();
  const begin = useLatest();
  return () =>
    new Promise<void>(resolve => {
      // The alert outlives the player.
      const isHere = begin();
      showAlert('Bài luyện đã kết thúc', 'Bạn chắc chắn muốn làm lại bài luyện tập chứ?', [
        { text: 'Quay lại', style: 'cancel', onPress: () => isHere() && navigation.goBack() },
        { text: 'Làm lại', onPress: () => isHere() && resolve() },
      ]);
    });
};
