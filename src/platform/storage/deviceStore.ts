import AsyncStorage from '@react-native-async-storage/async-storage';
import type { TextStore } from './textStore';

/** In a browser: other windows may have changed what it holds, so each reading asks it anew. */
export const deviceStore: TextStore = AsyncStorage;
