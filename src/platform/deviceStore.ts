/*
 * Keeps each text whole in AsyncStorage, under its own key.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { TextStore } from './storage';

export const deviceStore: TextStore = AsyncStorage;
