// First of all: packages keep a copy of the text components as they load.
import '@/app/first';
import 'react-native-gesture-handler';
import { registerRootComponent } from 'expo';
import { App } from '@/app/App';

registerRootComponent(App);
