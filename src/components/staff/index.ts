export { AdministratorScreen } from './AdministratorScreen';
export { EnterInfoCompetition } from './EnterInfoCompetition';
export { QrHomeWork } from './QrHomeWork';
export { SwitchUser } from './SwitchUser';
