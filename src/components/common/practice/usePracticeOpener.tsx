import { useRef } from 'react';
import { TypeApp } from '@/shared/constants/playerEnums';
import { useAskFirst } from '@/shared/hooks/useAskFirst';
import type { Routes } from '@/shared/navigation/routes';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { unlessRefused } from '@/store/mock-exam/attempt';
import { getPracticeInfo } from '@/store/practice/api';
import { PracticeStatus } from '@/store/practice/status';
import { type PracticeInfoHandle, PracticeInfoModal } from './PracticeInfoModal';

type Opened = Pick<Routes['PracticeCorePlaying'], 'problemCode' | 'statusbar'> & { name?: string };

/**
 * What a tap on a practice does that is to be begun or gone on with: the player. It would begin a
 * finished practice anew by itself, so that one shows its figures, as does one of which nobody knows.
 * Draw `practiceModal` once in the screen.
 */
export const usePracticeOpener = () => {
  const navigation = useScreenNavigation();
  const { askFirst, asked } = useAskFirst();
  const figures = useRef<PracticeInfoHandle>(null);

  const openPractice = ({ name, ...params }: Opened): void => {
    const { problemCode } = params;
    const showFigures = () => figures.current?.show(problemCode, name);
    void askFirst(
      problemCode,
      async () => unlessRefused(await getPracticeInfo(undefined, problemCode)),
      ({ status }) => {
        const isOpen = status === PracticeStatus.doing || status === PracticeStatus.not_done;
        if (!isOpen) return showFigures();
        navigation.navigate('PracticeCorePlaying', { typeApp: TypeApp.Velmora, ...params });
      },
      showFigures,
    );
  };
  return { openPractice, asked, practiceModal: <PracticeInfoModal ref={figures} /> };
};
