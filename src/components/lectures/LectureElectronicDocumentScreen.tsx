import { useEffect, useRef } from 'react';
import { useLoaded } from '@/shared/hooks/useLoaded';
import type { Routes } from '@/shared/navigation/routes';
import type { ScreenProps } from '@/shared/navigation/screen';
import { linkAddress, pageAddress } from '@/shared/webAddress';
import { apiStart, getDocumentDigital, getInformation } from '@/store/digital-classroom/slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';
import { LecturePage } from './LecturePage';
import { LessonView, type LessonViewHandle } from './LessonView';
import { FILM, lessonAddress } from './lessonAddress';
import { MaterialUrlCard } from './MaterialUrlCard';
import { whileAbsent } from './whileAbsent';

/** Milliseconds until a lesson is reported again. */
const FIRST_WAIT = 5_000;

type LessonProps = Extract<Routes['DigitalDocument'], { type: true }>;

const Lesson = ({ item, idItem, chapterId }: LessonProps) => {
  const dispatch = useAppDispatch();
  const token = useAppSelector(state => state.auth.token) ?? '';
  const view = useRef<LessonViewHandle>(null);

  // Asked for first, but only lessons without an address of their own wait for it.
  const signed = useLoaded(item._id, async fileId => {
    const { data } = await awaitRequest(dispatch, getDocumentDigital, { body: { fileId } });
    const found = linkAddress(data?.preSignedUrl);
    if (!found) throw new Error('No address');
    return pageAddress(found);
  });
  useEffect(() => {
    const body = { idChapter: chapterId, idCourse: idItem, idLesson: item.lessonId };
    const renew = () => void dispatch(getInformation({ id: idItem }));
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOpen = true;
    // Until it is known to be begun, the next lesson stays locked.
    const start = (wait: number) => {
      awaitRequest(dispatch, apiStart, { body }).then(renew, () => {
        // Only the reply may have got lost.
        renew();
        if (isOpen) timer = setTimeout(start, wait, wait * 2);
      });
    };
    start(FIRST_WAIT);
    return () => {
      isOpen = false;
      clearTimeout(timer);
    };
  }, [dispatch, item.lessonId, idItem, chapterId]);

  const own = lessonAddress(item, { courseId: idItem, chapterId, token });
  const address = own ?? signed.data;
  return (
    <LecturePage title={item.name} backCallback={() => view.current?.pause()}>
      {address && (
        <LessonView
          ref={view}
          address={address}
          isFilm={own !== undefined && item.typeLesson === FILM}
        />
      )}
      {!address && whileAbsent(signed.state, signed.reload)}
    </LecturePage>
  );
};

/** A lesson to read or watch, or a material that is a link. */
export const LectureElectronicDocumentScreen = ({ route }: ScreenProps<'DigitalDocument'>) => {
  const { params } = route;
  if (params.type) return <Lesson key={params.item.lessonId} {...params} />;
  return (
    <LecturePage title={params.item.name}>
      <MaterialUrlCard item={params.item} />
    </LecturePage>
  );
};
