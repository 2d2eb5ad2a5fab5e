/*
 * Names the drawer's actions and maps those that merely open a screen to a route and status bar
 * style. DrawerMenu handles the three actions left out of the table itself.
 */
import type { PlainRoute } from '@/shared/navigation/routes';

export const MenuAction = {
  progress: 'progress',
  change_info: 'change_info',
  check_update: 'check_update',
  rate_app: 'rate_app',
  term_of_use: 'term_of_use',
  settings: 'settings',
  logout: 'logout',
  change_password: 'change_password',
  change_grade: 'change_grade',
} as const;
/**
 * Shares its name with the object and is derived from it, so the two can't drift apart.
 */
export type MenuAction = keyof typeof MenuAction;

/** Rows that only open a screen. */
export const SCREENS: Record<
  Exclude<MenuAction, 'check_update' | 'rate_app' | 'logout'>,
  [route: PlainRoute, statusbar: 'light-content' | 'dark-content']
> = {
  progress: ['MainProcess', 'light-content'],
  change_info: ['AccountProfile', 'light-content'],
  term_of_use: ['InstructionsSupport', 'light-content'],
  settings: ['SettingScreen', 'light-content'],
  change_password: ['ChangePassword', 'light-content'],
  change_grade: ['ChangeGrade', 'dark-content'],
};
