import AsyncStorage from '@react-native-async-storage/async-storage';
import type { TextStore } from './textStore';

export const deviceStore: TextStore = AsyncStorage;
