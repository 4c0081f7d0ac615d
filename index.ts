import '@/shell/declarations';
import { registerRootComponent } from 'expo';
import App from '@/shell/App';
import { start } from '@/shell/start';

// Before the first picture, which then often shows the loaded app already.
void start();
registerRootComponent(App);
