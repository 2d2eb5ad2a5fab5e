import type { Routes } from '@/shared/navigation/routes';
import { URL_APP } from '@/shared/settings';
import { address } from '@/store/http/address';

const PRACTICE = 1;
const practices = `${URL_APP}school/student/assignment-ielts/assignment-practice/`;
const tests = `${URL_APP}school/student/assignment-ielts/assignment-test-ielts/tests/`;

type Assignment = Pick<
  Routes['IeltsSchoolDetail'],
  'id' | 'configId' | 'typePractice' | 'typeMission' | 'typeSectionNow' | 'result'
>;

/** Where the web app has an assignment of the school, or its result. */
export const assignmentPage = ({
  id,
  configId,
  typePractice,
  typeMission,
  typeSectionNow,
  result = false,
}: Assignment): string => {
  if (typeMission === PRACTICE) {
    return address`${practices}${id}/${result ? 'result' : 'doing'}/${configId}/${typePractice}`;
  }
  return result
    ? address`${tests}${configId}/result/${id}`
    : address`${tests}${configId}/view/${typeSectionNow || 1}?assignId=${id}`;
};

/** Whether the pupil would leave an assignment behind that isn't handed in. */
export const isDoingPage = (url: string): boolean =>
  url.includes('/doing/') && !url.includes('/result/');
