import { useState } from 'react';
import { showAlert } from '@/platform/alert';
import { type Picture, pickPicture } from '@/platform/pictures';
import { readClaims } from '@/shared/account/claims';
import { getBlob } from '@/shared/files';
import { useLatest } from '@/shared/hooks/useLatest';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  imageS3Request,
  s3ReportQuestionRequest,
  warningReportRequest,
} from '@/store/practice-playing/slice';
import { dispatchSync } from '@/store/request/dispatchSync';
import type { ReportedQuestion } from './types';

const SHORTEST = 12;
const FAILED = 'Đã có lỗi xảy ra';
const TRY_LATER = 'Đã có lỗi xảy ra, thử lại sau!';

type Outcome = {
  /** None where the pupil is told nothing. */
  text?: string;
  button?: string;
  isAccepted?: boolean;
};

type Report = {
  /** Code of the kind of fault; none while the pupil has chosen none. */
  error: number | undefined;
  description: string;
  /** Address on the device. */
  photo?: string;
  /** Said when the report can't even be written, for want of a readable sign-in. */
  unwritten?: string;
};

const faultOf = (description: string): string | undefined => {
  if (!description.trim()) return 'Mô tả không được để trống';
  if (description.length < SHORTEST) return 'Mô tả phải bao gồm ít nhất 12 kí tự';
};

/**
 * Checks a report, sends it and tells how it went. `close` runs once an accepted one was read. If the
 * form is closed meanwhile, the report goes out all the same, without a word.
 */
export const useReport = (question: ReportedQuestion, close: () => void) => {
  const token = useAppSelector(state => state.auth.token);
  const dispatch = useAppDispatch();
  const begin = useLatest();
  const [isBusy, setBusy] = useState(false);

  /** The photo's address for the report, or why there will be none. */
  const upload = async (photo: string): Promise<{ linkImg: string } | Outcome> => {
    let address: { preSignedUrl?: string; urlFile?: string };
    let imageBlob: Blob;
    try {
      address = await dispatchSync(dispatch, s3ReportQuestionRequest, {
        token,
        idQues: question.questionNumber,
      });
      imageBlob = await getBlob(photo);
    } catch {
      return { text: TRY_LATER };
    }
    const { preSignedUrl, urlFile } = address;
    if (!preSignedUrl || !urlFile) return { text: TRY_LATER };
    try {
      const { status } = await dispatchSync(dispatch, imageS3Request, { preSignedUrl, imageBlob });
      return status === 200 ? { linkImg: urlFile } : { text: TRY_LATER };
    } catch {
      return {};
    }
  };

  const deliver = async (
    error: number,
    { description, photo, unwritten }: Report,
  ): Promise<Outcome> => {
    const stored = photo ? await upload(photo) : { linkImg: '' };
    if (!('linkImg' in stored)) return stored;
    let GradeId: string | undefined;
    try {
      ({ GradeId } = readClaims(token));
    } catch {
      return { text: unwritten };
    }
    try {
      const { status, msg } = await dispatchSync(dispatch, warningReportRequest, {
        token,
        describe: description,
        typeError: error,
        linkImg: stored.linkImg,
        GradeId,
        numberQuestion: question.questionNumber,
        subjectId: question.subjectId,
      });
      return status === 200
        ? { text: 'Gửi báo lỗi thành công', button: 'Đồng ý', isAccepted: true }
        : { text: msg || FAILED, button: 'Đồng ý' };
    } catch {
      return { text: FAILED };
    }
  };

  const send = async (report: Report) => {
    const refuse = (fault: string) => showAlert('', fault, [{ text: 'OK' }]);
    if (report.error === undefined) return refuse('Bạn chưa chọn kiểu lỗi !');
    const fault = faultOf(report.description);
    if (fault) return refuse(fault);
    setBusy(true);
    const isOpen = begin();
    const { text, button = 'OK', isAccepted } = await deliver(report.error, report);
    if (!isOpen()) return;
    setBusy(false);
    if (text) showAlert('', text, [{ text: button, onPress: isAccepted ? close : undefined }]);
  };

  return { isBusy, send };
};

/** Nothing when the pupil thinks better of it. */
export const choosePhoto = async (): Promise<Picture | undefined> => {
  try {
    return await pickPicture('library');
  } catch {
    return undefined;
  }
};
