import { showAlert } from '@/platform/alert';
import { openAddress } from '@/platform/open-outside';
import { URL_APP } from '@/shared/settings';
import { signInAddress } from '@/shared/webAddress';
import { currentToken } from '@/store/http/token';
import { showAlertError } from './showAlertError';

/** Offers to take an exam in the web app, which signs the pupil in by the address. */
export const confirmOpenWeb = ({ id }: { id: string }): void =>
  showAlert(
    'Thông báo',
    'Phiên bản app hiện tại không hỗ trợ, bạn vui lòng truy cập trình duyệt Web để có trải nghiệm tốt nhất!',
    [
      {
        text: 'Đồng ý',
        onPress: () => {
          const back = `${URL_APP}school/student/exam-school/exam/${id}`;
          openAddress(signInAddress(currentToken(), back)).catch(showAlertError);
        },
      },
      { text: 'Hủy', style: 'cancel' },
    ],
  );
