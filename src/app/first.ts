// What must be settled before any screen's module, or any package's, is loaded.
import { LogBox } from 'react-native';
import { enableScreens } from 'react-native-screens';
import { keepLaunchScreen } from '@/platform/launch-screen';
import { configureTextProps } from '@/platform/text-scaling';

configureTextProps();
keepLaunchScreen();
enableScreens();
LogBox.ignoreAllLogs();
