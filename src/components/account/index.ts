export { ChangePassword } from './ChangePassword';
export { GradesScreen } from './GradesScreen';
export { AccountProfile } from './profile/AccountProfile';
export { ChangeProfileDetail } from './profile/ChangeProfileDetail';
export { SettingScreen } from './settings/SettingScreen';
export { InstructionsSupport } from './support/InstructionsSupport';
export { SupportCenter } from './support/SupportCenter';
export { TermsOfUse } from './support/TermsOfUse';
