import { manufacturer } from 'expo-device';

export const deviceManufacturer: string | null = manufacturer;
