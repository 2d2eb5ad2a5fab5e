export { AssignmentTabs } from './assignment-tabs/AssignmentTabs';
export { DigitalClassroom } from './DigitalClassroom';
export { VirtualScreen } from './virtual/VirtualScreen';
