import {
  checkAndRequestPermissionCamera,
  checkAndRequestPermissionImage,
} from '@/shared/permissions/media';

/** For photos that are answers: asks the system, and what the pupil reads if it refuses. */
export const PHOTO_PERMISSIONS = {
  library: {
    ask: checkAndRequestPermissionImage,
    refused:
      'Quyền truy cập thư viện ảnh bị từ chối, hãy cho phép ứng dụng truy cập vào thư mục ảnh để tải lên bài tập',
  },
  camera: {
    ask: checkAndRequestPermissionCamera,
    refused:
      'Quyền truy cập máy ảnh từ chối, hãy cho phép ứng dụng truy cập vào thư mục ảnh để tải lên bài tập',
  },
};
