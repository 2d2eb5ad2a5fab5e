import 'react-native-gesture-handler';
import '@/app/first';
import { registerRootComponent } from 'expo';
import { App } from '@/app/App';

registerRootComponent(App);
