/*
 * Serves texts from AsyncStorage, and repeated readings of them from memory.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { remembered } from './remembered';

export const deviceStore = remembered(AsyncStorage);
