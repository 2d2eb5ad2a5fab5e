import 'react-native-gesture-handler';
import { registerRootComponent } from 'expo';
import { LogBox } from 'react-native';
import { enableScreens } from 'react-native-screens';
import { App } from '@/app/App';

enableScreens();
LogBox.ignoreAllLogs();
registerRootComponent(App);
