/*
 * Describes the readiness conditions as a list of rows, each with its text and a `run` that yields
 * a result. The caller starts `askPermissions` once and gives the promise to every `run`; the
 * permission rows await it, the others need not.
 */
import { type CheckResult, speedCheck, versionCheck } from '@/components/common/conditions/checks';
import { platformName, systemVersion } from '@/platform/device-info';
import { openAppSettings } from '@/platform/open-outside';
import { type Permission, type PermissionStatus, requestPermissions } from '@/platform/permissions';

/** Permissions are asked for together: systems ask one question at a time. */
export type Answers = Promise<Partial<Record<Permission, PermissionStatus>>>;

interface Check {
  text: string;
  /** Stands there while the check runs. */
  value?: string;
  run: (answers: Answers) => CheckResult | Promise<CheckResult>;
}

const PERMISSIONS = ['camera', 'microphone', 'photos', 'photosAdd'] as const;

/** Without an answer nothing is allowed. */
export const askPermissions = (): Answers => requestPermissions(PERMISSIONS).catch(() => ({}));

/**
 * The number is compared, the name is shown, so the two must change together.
 */
const [LEAST_SYSTEM, SYSTEM] =
  platformName === 'ios' ? [12, 'iOS 12.0'] : ([5, 'Android 5.0'] as const);

const permission = (asked: (typeof PERMISSIONS)[number], text: string): Check => ({
  text,
  run: async answers => {
    // After a rejected request the answers are an empty object. Each permission then reads
    // undefined and its row fails, with a button to the settings.
    const answer = (await answers)[asked];
    if (answer === 'granted' || answer === 'limited') return { isPassed: true };
    const onPress = () => void openAppSettings().catch(() => undefined);
    return { isPassed: false, action: { title: 'Bật', onPress } };
  },
});

/** What a phone must have before a test that can't be interrupted. */
export const checks = {
  system: {
    text: `Phiên bản hệ điều hành ${SYSTEM} trở lên`,
    // Only the leading whole number counts: "14.5" gives 14. Text without one gives NaN, which
    // fails the comparison.
    run: () => ({ isPassed: Number.parseInt(systemVersion, 10) >= LEAST_SYSTEM }),
  },
  version: versionCheck,
  camera: permission('camera', 'Cho phép truy cập Máy ảnh'),
  microphone: permission('microphone', 'Cho phép truy cập Microphone'),
  photo: permission('photos', 'Cho phép truy cập Thư mục ảnh'),
  photoAdd: permission('photosAdd', 'Cho phép lưu ảnh bài làm vào Thư mục ảnh'),
  network: speedCheck,
} satisfies Record<string, Check>;

/**
 * The rows appear in the order of the keys above, which also decides which failure is scrolled to
 * first.
 */
export type CheckName = keyof typeof checks;
export const rows = Object.entries(checks) as [CheckName, Check][];
