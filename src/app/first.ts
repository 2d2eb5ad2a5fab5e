// What must be settled before any screen's module, or any package's, is loaded.
import { LogBox } from 'react-native';
import { enableScreens } from 'react-native-screens';
import { keepLaunchScreen } from '@/platform/launch-screen';
import { showScrollBars } from '@/platform/scroll-bars';
import { configureTextProps } from '@/platform/text-scaling';

configureTextProps();
showScrollBars();
keepLaunchScreen();
enableScreens();
LogBox.ignoreAllLogs();
